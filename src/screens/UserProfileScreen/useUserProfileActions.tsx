/*
 * Gathers what the profile screen needs: the loaded profile, whether it is the user's own, and
 * handlers for following, sharing, blocking and moving to other screens. useUserProfileActions
 * loads the profile and passes it to useFollowActions, whose results are spread into its own.
 * Following and unfollowing rewrite the cached profile by its query key. Blocking runs through a
 * dialog into the mutation of usePostBlockUser, which ends on the home screen.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useNativeShare } from "@/components/common/hooks/useNativeShare";
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { Dialog } from "@/components/common/popups/Dialog";
import { useActionSheet } from "@/components/common/popups/useActionSheet";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import {
  useDeleteFollowUser,
  usePatchFollowData,
  usePostFollowUser,
} from "@/components/profile/useFollowMutation";
import { useRefetchHomeData } from "@/features/content/refreshHomeData";
import { offerFollowNudge } from "@/features/notifications/nudges/openAlarmNudge";
import { useGateAction } from "@/features/session/useGateAction";
import { postBlockUser } from "@/features/userProfile/api";
import { useGetProfile, useGetProfileShareLink, userProfileQueryKeys } from "@/features/userProfile/queries";
import type { UserProfile } from "@/features/userProfile/records";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

/** Blocks a creator and opens the home screen. */
function usePostBlockUser() {
  const navigation = useRootNavigation();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { refetchHomeDataWhenBlockAction } = useRefetchHomeData();
  // The mutation awaits the promise of onSuccess, so a mutateAsync caller resumes only after the
  // home refetch and the navigation call.
  return useMutation({
    mutationFn: postBlockUser,
    onError: handleErrorWithToast,
    async onSuccess() {
      toast({ title: "제작자가 차단되었어요" });
      await refetchHomeDataWhenBlockAction();
      navigation.navigate("BottomTabNavigator", { screen: "HomeScreen", params: {} });
    },
  });
}

/** Follows a creator and switches alarms about new works. */
function useFollowActions(zorliUid: string, userProfile?: UserProfile) {
  const queryClient = useQueryClient();
  const showActionSheet = useActionSheet();
  const { gateAction } = useGateAction();
  const follow = usePostFollowUser({ position: "profile" });
  const unfollow = useDeleteFollowUser({ position: "profile" });
  const alarms = usePatchFollowData();
  const isFollowPending = follow.isPending || unfollow.isPending;
  // Falls back to empty ids and not followed while the profile is still undefined.
  const { _id: profileId = "", userId = "", isFollowing = false, notificationSetting } = userProfile ?? {};

  /** Updates the profile before it is refetched. Following also switches alarms on. */
  const updateCache = (isFollowed: boolean) => () =>
    queryClient.setQueryData<UserProfile>(
      userProfileQueryKeys.getProfile({ zorliUid }).queryKey,
      (cached) =>
        cached && {
          ...cached,
          isFollowing: isFollowed,
          notificationSetting: { ...cached.notificationSetting, newCharacter: isFollowed },
        },
    );

  // Unfollowing asks for confirmation in a sheet, following doesn't. Without a loaded profile
  // there are no ids to send, so the press is dropped.
  function onPressFollowButton() {
    if (isFollowPending || !userProfile) return;
    const profile = { profileId, userId, zorliUid };
    if (isFollowing) {
      const stop = () => unfollow.mutate({ ...profile, callback: updateCache(false) });
      showActionSheet({ actions: [<ActionSheetItem key="stop" title="팔로우 취소" onPress={stop} />] });
      return;
    }
    const position = { click_position: "profile" };
    // The offer is started first but not awaited, so the mutation is called at once and receives a
    // promise: undefined if the nudge resolves to true, the profile if not.
    const nudge = offerFollowNudge(queryClient, position);
    follow.mutate({
      ...profile,
      callback: updateCache(true),
      // Without a profile no sheet about alarms opens: one sheet at a time.
      userProfile: nudge.then((isNudged) => (isNudged ? undefined : userProfile)),
    });
  }

  function onPressNotificationButton() {
    if (alarms.isPending) return;
    // An unset value counts as off. From undefined or false the sheet offers to turn alarms on and
    // sends newCharacter true; from true it sends false.
    const isOn = notificationSetting?.newCharacter === true;
    const toggle = () =>
      alarms.mutate({ profileId, zorliUid, params: { notificationSetting: { newCharacter: !isOn } } });
    showActionSheet({
      actions: [<ActionSheetItem key="toggle" title={isOn ? "알림 끄기" : "알림 켜기"} onPress={toggle} />],
    });
  }

  return {
    isFollowPending,
    onPressFollowButton: gateAction(onPressFollowButton),
    onPressNotificationButton: gateAction(onPressNotificationButton),
  };
}

/** A profile with the actions of its screen. */
export function useUserProfileActions(zorliUid: string) {
  const navigation = useRootNavigation();
  // Undefined without a current user; isMyProfile is then false for any given zorliUid.
  const ownUid = useCurrentUserStore(({ currentUser }) => currentUser?.zorliUid);
  const { data: userProfile } = useGetProfile({ zorliUid, throwOnError: true });
  const { _id: profileId = "", nickname = "" } = userProfile ?? {};
  const { gateAction } = useGateAction();
  const showActionSheet = useActionSheet();
  const getShareLink = useGetProfileShareLink({ profileId });
  const { share } = useNativeShare();
  const block = usePostBlockUser();

  // The default is evaluated on each call, so the share button fetches a link when pressed, while
  // the action sheet passes the promise it already has. An empty link ends the share before the
  // event is logged.
  async function shareProfile(link = getShareLink()) {
    const url = await link;
    if (!url) return;
    Analytics.logEvent("click_user_profile_share", {
      feature_name: "",
      profile_id: profileId,
      profile_name: nickname,
      service_detail: "home",
    });
    await share(url);
  }

  // Shared by the press and by the finished block, so both events carry the same fields. The
  // user's own uid is sent as an empty string if unknown.
  const logBlock = (event: string) =>
    Analytics.logEvent(event, {
      blocked_user_id: zorliUid,
      blocked_user_nickname: nickname,
      feature_name: "user",
      service_detail: "chat",
      zorli_uid: ownUid ?? "",
    });
  // The click is logged through onAttempt, apart from the gated action that opens the dialog.
  const askToBlock = gateAction(
    () =>
      void Dialog.show({
        title: "제작자를 차단하시겠어요?",
        description:
          "차단한 제작자가 만든 작품을 플레이할 수 없으며, 모든 대화 내용이 삭제됩니다.\n또한, 차단한 제작자가 내 작품이나 피드에 남긴 댓글이 모두 숨겨집니다.",
        primaryActionLabel: "차단",
        secondaryActionLabel: "취소",
        // The dialog stays open until the request has succeeded.
        async onPressPrimaryAction() {
          // A failed request rejects here, so done_user_block is logged only for blocks that went
          // through, and after the steps of onSuccess.
          await block.mutateAsync({ blockedProfileId: profileId });
          logBlock("done_user_block");
        },
      }),
    { onAttempt: () => logBlock("click_user_block_btn") },
  );

  function onPressOverflowButton() {
    Analytics.logEvent("click_user_profile_btn", { feature_name: "user", service_detail: "my_page" });
    // Fetch the link now: browsers allow sharing only right after a press.
    const link = getShareLink();
    showActionSheet({
      actions: [
        <ActionSheetItem key="share" title="프로필 공유" onPress={() => void shareProfile(link)} />,
        <ActionSheetItem key="block" title="제작자 차단" onPress={() => askToBlock()} />,
      ],
    });
  }

  // Takes the tab first and returns the press handler, so both stats share one navigation call.
  const openFollowList = (initialTabKey: "follower" | "following") => () =>
    navigation.navigate("FollowListScreen", { initialTabKey, name: nickname });

  return {
    userProfile,
    isMyProfile: ownUid === zorliUid,
    ...useFollowActions(zorliUid, userProfile),
    onPressOverflowButton,
    // Wrapped so that the press event isn't taken for the link parameter.
    onPressShareButton: () => void shareProfile(),
    onPressFollowerStat: openFollowList("follower"),
    onPressFollowingStat: openFollowList("following"),
    onPressEditProfile: () => navigation.navigate("UserProfileEditScreen", { zorliUid }),
    onPressBadgeStat: gateAction(() => navigation.navigate("AssignmentScreen"), {
      onAttempt: () =>
        Analytics.logEvent("click_assignment_page_btn", {
          feature_name: "assignment",
          service_detail: "pebbit",
        }),
    }),
  };
}
