/*
 * Decides whether a fresh follow should bring up the sheet about notices. The checks go from cheap
 * to costly: a profile must be given, the follow list must not be blocked, and only then are the
 * alarm settings looked up.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { myQueryKeys } from "@/features/userProfile/myQueryKeys";
import { useFollowBottomSheetStore } from "@/features/userProfile/useFollowBottomSheetStore";
import { navigationRef } from "@/services/navigation/navigationRef";
import {
  CharacterUserProfileFollowBottomSheet,
  type FollowedProfile,
} from "./CharacterUserProfileFollowBottomSheet";

/** After following somebody: offers notices to who has them switched off. Settles when the sheet stands. */
export function useFollowNotice() {
  const queryClient = useQueryClient();
  const { show } = useCustomScreenTrueSheet();
  return async function offerNotices(userProfile?: FollowedProfile) {
    if (!userProfile) return;
    const { isBlocked, setIsBlocked } = useFollowBottomSheetStore.getState();
    // The block applies to FollowListScreen alone; on other screens the offer goes on.
    if (isBlocked && navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === "FollowListScreen")
      return;
    // A failed lookup turns into undefined and ends the offer quietly, so the follow isn't
    // reported as failed.
    const settings = await queryClient.ensureQueryData(myQueryKeys.getAlarmSettings).catch(() => undefined);
    if (!settings || settings.detail.socialSettings.newContent) return;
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
