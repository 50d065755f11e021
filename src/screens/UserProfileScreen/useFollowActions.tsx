/*
 * Builds the press handlers for the follow and notification buttons of a profile. A follow goes
 * out at once, while an unfollow and the notification switch first ask through an action sheet.
 * The follow and unfollow calls carry a callback that rewrites the cached profile of this
 * zorliUid. Both handlers are wrapped by gateAction before they are returned.
 */
import { useQueryClient } from "@tanstack/react-query";
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { useActionSheet } from "@/components/common/popups/useActionSheet";
import {
  useDeleteFollowUser,
  usePatchFollowData,
  usePostFollowUser,
} from "@/components/profile/useFollowMutation";
import { offerFollowNudge } from "@/features/notifications/nudges/openAlarmNudge";
import { useGateAction } from "@/features/session/useGateAction";
import { userProfileQueryKeys } from "@/features/userProfile/queries";
import type { UserProfile } from "@/features/userProfile/records";

/** Following the owner of a profile, and hearing of their new works. */
export function useFollowActions(zorliUid: string, userProfile?: UserProfile) {
  const queryClient = useQueryClient();
  const showActionSheet = useActionSheet();
  const { gateAction } = useGateAction();
  const follow = usePostFollowUser({ position: "profile" });
  const unfollow = useDeleteFollowUser({ position: "profile" });
  const notices = usePatchFollowData();
  // While either request runs, presses of the follow button are ignored; callers get the flag too.
  const isFollowBusy = follow.isPending || unfollow.isPending;
  // Defaults cover the time before the profile has loaded: no ids and not followed.
  const { _id: profileId = "", userId = "", isFollowing = false, notificationSetting } = userProfile ?? {};

  /** What the server has agreed to shows before the profile is read anew. Following somebody is hearing of them. */
  const take = (isFollowed: boolean) => () =>
    queryClient.setQueryData<UserProfile>(
      userProfileQueryKeys.getProfile({ zorliUid }).queryKey,
      (known) =>
        known && {
          ...known,
          isFollowing: isFollowed,
          notificationSetting: { ...known.notificationSetting, newCharacter: isFollowed },
        },
    );

  function onPressFollowButton() {
    if (isFollowBusy || !userProfile) return;
    const person = { profileId, userId, zorliUid };
    if (isFollowing) {
      const stop = () => unfollow.mutate({ ...person, callback: take(false) });
      showActionSheet({ actions: [<ActionSheetItem key="stop" title="팔로우 취소" onPress={stop} />] });
      return;
    }
    const place = { click_position: "profile" };
    // The offer is started before the mutation and isn't awaited here, so follow.mutate is called
    // in the same press and gets its profile as a promise.
    const nudge = offerFollowNudge(queryClient, place);
    follow.mutate({
      ...person,
      callback: take(true),
      // One sheet at a time: who is asked about pushes isn't asked about notices.
      userProfile: nudge.then((isNudged) => (isNudged ? undefined : userProfile)),
    });
  }

  function onPressNotificationButton() {
    if (notices.isPending) return;
    // Strict comparison: an unset newCharacter counts as off, so the sheet then offers to turn it
    // on.
    const isOn = notificationSetting?.newCharacter === true;
    const toggle = () =>
      notices.mutate({ profileId, zorliUid, params: { notificationSetting: { newCharacter: !isOn } } });
    showActionSheet({
      actions: [<ActionSheetItem key="toggle" title={isOn ? "알림 끄기" : "알림 켜기"} onPress={toggle} />],
    });
  }

  return {
    isFollowBusy,
    onPressFollowButton: gateAction(onPressFollowButton),
    onPressNotificationButton: gateAction(onPressNotificationButton),
  };
}
