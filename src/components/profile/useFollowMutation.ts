/*
 * Sends a follow or unfollow request and then brings the rest of the app in line with it. After a
 * successful follow it first offers notices, then logs the event, marks the cached profile and
 * following status as stale, reloads the user's own profile and switches on notices for this
 * creator. An unfollow skips the offer and the switch.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { deleteFollowUser, postFollowUser } from "@/features/userProfile/api";
import { reloadMyProfile } from "@/features/userProfile/myProfile";
import { userProfileQueryKeys } from "@/features/userProfile/queries";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { Analytics } from "@/services/analytics/Analytics";

import type { FollowedProfile } from "./CharacterUserProfileFollowBottomSheet";
import { useFollowNotice } from "./useFollowNotice";
import { usePatchFollowData } from "./usePatchFollowData";

export type FollowPosition = "character_info" | "profile" | "follow_list";
type Variables = {
  profileId: string;
  zorliUid: string;
  userId?: string;
  callback?: () => void;
  /** With it, notices of new works may be offered. It may take until something else has been offered or not. */
  userProfile?: FollowedProfile | Promise<FollowedProfile | undefined>;
};

/** Follows a creator and switches on the notices of their new works, or unfollows. */
export function useFollowMutation({ position, isFollow }: { position: FollowPosition; isFollow: boolean }) {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  const offerNotices = useFollowNotice();
  const { mutate: changeNotices } = usePatchFollowData();
  return useMutation({
    mutationFn: ({ profileId }: Variables) => (isFollow ? postFollowUser : deleteFollowUser)({ profileId }),
    onError: handleErrorWithToast,
    // React Query awaits this handler, so the mutation stays pending until the offer has settled.
    async onSuccess(_answer, { profileId, zorliUid, userId, callback, userProfile }) {
      if (isFollow) {
        // A userProfile promise must not reject, since that would skip the steps below. Without a
        // profile the offer returns at once.
        await offerNotices(await userProfile);
        AirbridgeController.trackEvent("click_user_follow_btn");
      }
      Analytics.logEvent(isFollow ? "click_user_follow_btn" : "click_user_follow_cancel_btn", {
        click_position: position,
        feature_name: "user_follow",
        maker_id: userId,
        service_detail: "chat",
      });
      // The profile is cached by zorliUid, so without one there is no entry to refresh; the
      // following status goes by profileId instead.
      if (zorliUid) {
        void queryClient.invalidateQueries({
          queryKey: userProfileQueryKeys.getProfile({ zorliUid }).queryKey,
        });
      }
      void queryClient.invalidateQueries({
        queryKey: userProfileQueryKeys.getFollowingStatus({ profileId }).queryKey,
      });
      void reloadMyProfile();
      // Runs whether or not a sheet was offered, and refreshes the profile again once the patch
      // succeeds.
      if (isFollow)
        changeNotices({ profileId, zorliUid, params: { notificationSetting: { newCharacter: true } } });
      callback?.();
    },
  });
}
