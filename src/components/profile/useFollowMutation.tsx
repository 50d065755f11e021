/*
 * Carries the whole course of following a creator: the request, the sheet that offers alarms about
 * new works, and the patch that switches them on for that creator. The follow mutation drives the
 * rest, and its success handler waits for the offer before it logs, refreshes cached data and
 * patches the alarms. Whether the sheet may open depends on the user's alarm settings and on a
 * persisted flag that counts in the follow list only. The last two hooks fix the direction to
 * follow or unfollow.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { create } from "zustand";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { PushLandingBottomSheet } from "@/components/notifications/PushLandingBottomSheet";
import { deleteFollowUser, patchFollowData, postFollowUser } from "@/features/userProfile/api";
import { reloadMyProfile } from "@/features/userProfile/myProfile";
import { myQueryKeys } from "@/features/userProfile/myQueryKeys";
import { userProfileQueryKeys } from "@/features/userProfile/queries";
import type { FollowEntry } from "@/features/userProfile/records";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { Analytics } from "@/services/analytics/Analytics";
import { navigationRef } from "@/services/navigation/navigationRef";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

/**
 * Adds zorliUid to what the request takes, because the cached profile is found by it.
 */
type FollowDataVariables = Parameters<typeof patchFollowData>[0] & { zorliUid: string };

/** Switches alarms about a creator's new works on or off. */
export function usePatchFollowData() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    // Takes zorliUid out again, so the request gets only its own parameters.
    mutationFn: ({ zorliUid: _zorliUid, ...variables }: FollowDataVariables) => patchFollowData(variables),
    onError: handleErrorWithToast,
    onSuccess(_answer, { zorliUid }) {
      // An empty zorliUid names no cached profile, so only the user's own profile is reloaded.
      if (zorliUid) {
        const { queryKey } = userProfileQueryKeys.getProfile({ zorliUid });
        void queryClient.invalidateQueries({ queryKey });
      }
      void reloadMyProfile();
    },
  });
}

/**
 * Callers may know just part of the profile, so each field is optional.
 */
type FollowedProfile = Partial<
  Pick<FollowEntry["profile"], "_id" | "zorliUid" | "nickname" | "profileImage">
>;

type Props = { userProfile?: FollowedProfile; laterButtonCallback?: () => void };

/**
 * Half of this is used as the corner radius, 40 for 80, which turns the square into a circle.
 */
const IMAGE_SIZE = 80;

/** Offers alarms about the new works of a creator that the user has just followed. */
function CharacterUserProfileFollowBottomSheet({ userProfile, laterButtonCallback }: Props) {
  const { mutate: patchFollowData } = usePatchFollowData();
  // Kept below the hook so that each render calls the same hooks.
  if (!userProfile) return null;
  // The patch expects strings for both ids, so missing ones get a default.
  const { _id: profileId = "", zorliUid = "", nickname, profileImage } = userProfile;
  return (
    <PushLandingBottomSheet
      types={{ socialSettings: { newContent: true } }}
      screenName="UserProfileScreen"
      callback={() =>
        patchFollowData({ profileId, zorliUid, params: { notificationSetting: { newCharacter: true } } })
      }
      laterButtonCallback={laterButtonCallback}
    >
      <VStack flex={1} alignItems="center" justifyContent="center" gap={12}>
        {profileImage?.w600 ? (
          <Image
            uri={profileImage.w600}
            width={IMAGE_SIZE}
            height={IMAGE_SIZE}
            borderRadius={IMAGE_SIZE / 2}
          />
        ) : (
          <VStack width={IMAGE_SIZE} height={IMAGE_SIZE} borderRadius={IMAGE_SIZE / 2} bgColor="accent" />
        )}
        <Typo size="lg" leading="paragraph" weight="bold" textAlign="center" role="heading">
          {`${nickname}님의\n소식을 놓치지 마세요!`}
        </Typo>
        <Typo size="base" leading="paragraph" weight="medium" textAlign="center" fontColor="lineGray1">
          새로운 작품이 공개 됐을 때 알림을 보내드려요
        </Typo>
      </VStack>
    </PushLandingBottomSheet>
  );
}

type BlockedState = {
  /** The sheet no longer opens in the follow list. */
  isBlocked: boolean;
  /**
   * Called with true by the sheet's later button, on whichever screen the sheet was opened.
   */
  setIsBlocked: (isBlocked: boolean) => void;
};

/**
 * Persisted, so a user who put the offer off isn't asked in the follow list after a restart
 * either.
 */
const useFollowBottomSheetStore = create<BlockedState>()(
  typedPersist((set) => ({ isBlocked: false, setIsBlocked: (isBlocked) => set({ isBlocked }) }), {
    name: STORAGE_KEY.BOTTOM_SHEET_BLOCKED_IN_FOLLOW_LIST,
  }),
);

/** Opens the sheet if the user has switched alarms about new works off. */
function useOfferAlarms() {
  const queryClient = useQueryClient();
  const { show } = useCustomScreenTrueSheet();
  return async function offerAlarms(userProfile?: FollowedProfile) {
    // Without a profile there is nobody to show, so callers leave it out to follow without an
    // offer.
    if (!userProfile) return;
    // Read at call time through getState, so the function sees the latest flag and the hook
    // needn't subscribe to the store.
    const { isBlocked, setIsBlocked } = useFollowBottomSheetStore.getState();
    // The flag alone doesn't stop the sheet: with isBlocked set, a follow on FollowListScreen ends
    // here, while one on another screen goes on. The isReady check comes first because the current
    // route is only known once navigation is mounted.
    if (isBlocked && navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === "FollowListScreen")
      return;
    // Uses cached settings when there are some and fetches them otherwise. A failed fetch becomes
    // undefined, so it drops the offer without failing the follow that has already gone through.
    const settings = await queryClient.ensureQueryData(myQueryKeys.getAlarmSettings).catch(() => undefined);
    // With alarms for new content already on there is nothing to offer.
    if (!settings || settings.detail.socialSettings.newContent) return;
    // Awaited so that the caller's remaining steps hold off until show settles.
    await show({
      Component: (
        <CharacterUserProfileFollowBottomSheet
          userProfile={userProfile}
          laterButtonCallback={() => setIsBlocked(true)}
        />
      ),
      trueSheetProps: { detents: ["auto"] },
    });
  };
}

export type FollowPosition = "character_info" | "profile" | "follow_list";
type FollowMutationVariables = {
  profileId: string;
  zorliUid: string;
  userId?: string;
  callback?: () => void;
  /** Needed to offer alarms. A promise delays the offer until other popups have been decided. */
  userProfile?: FollowedProfile | Promise<FollowedProfile | undefined>;
};

/** Follows a creator and switches alarms about new works on, or unfollows. */
export function useFollowMutation({ position, isFollow }: { position: FollowPosition; isFollow: boolean }) {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  const offerAlarms = useOfferAlarms();
  const { mutate: changeAlarms } = usePatchFollowData();
  return useMutation({
    // The server call needs only profileId; the other variables serve the success handler.
    mutationFn: ({ profileId }: FollowMutationVariables) =>
      (isFollow ? postFollowUser : deleteFollowUser)({ profileId }),
    onError: handleErrorWithToast,
    // The mutation counts as pending until this async handler ends, so buttons that check
    // isPending stay locked during the offer too.
    async onSuccess(_answer, { profileId, zorliUid, userId, callback, userProfile }) {
      if (isFollow) {
        // Waits for the profile first and for the offer second. A promise given here should
        // resolve to undefined, not reject, when no offer is wanted, since a rejection skips all
        // that follows.
        await offerAlarms(await userProfile);
        AirbridgeController.trackEvent("click_user_follow_btn");
      }
      Analytics.logEvent(isFollow ? "click_user_follow_btn" : "click_user_follow_cancel_btn", {
        click_position: position,
        feature_name: "user_follow",
        maker_id: userId,
        service_detail: "chat",
      });
      // The profile entry is keyed by zorliUid and is skipped without one, whereas the following
      // status is keyed by profileId.
      if (zorliUid) {
        void queryClient.invalidateQueries({
          queryKey: userProfileQueryKeys.getProfile({ zorliUid }).queryKey,
        });
      }
      // Replaces any optimistic value with the server's answer when the status is in use.
      void queryClient.invalidateQueries({
        queryKey: userProfileQueryKeys.getFollowingStatus({ profileId }).queryKey,
      });
      void reloadMyProfile();
      // Follows only, and regardless of the sheet's outcome. The patch has its own success
      // handler, which refreshes the profile once more.
      if (isFollow)
        changeAlarms({ profileId, zorliUid, params: { notificationSetting: { newCharacter: true } } });
      callback?.();
    },
  });
}

/**
 * Both wrappers leave just the position to the caller, so a component can't mix up the direction.
 */
export const useDeleteFollowUser = ({ position }: { position: FollowPosition }) =>
  useFollowMutation({ position, isFollow: false });

export const usePostFollowUser = ({ position }: { position: FollowPosition }) =>
  useFollowMutation({ position, isFollow: true });
