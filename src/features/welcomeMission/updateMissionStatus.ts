/*
 * Refreshes the profile, then the mission's status, for users whose stored profile has both flags;
 * for others it makes no request.
 */
import { etcQueryKeys } from "@/features/content/etcQueryKeys";
import { reloadMyProfile } from "@/features/userProfile/reloadMyProfile";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";
import { rootQueryClient } from "@/services/query/rootQueryClient";

/** Newcomers have missions, and what they just did may have fulfilled one. */
export async function updateMissionStatus() {
  const { userProfile } = useUserProfileStore.getState();
  if (!userProfile?.isNewbie || !userProfile.hasOnboarding) return;
  // If this rejects, the error goes to the caller and the mission's status is not fetched again.
  await reloadMyProfile();
  await rootQueryClient.invalidateQueries({ queryKey: etcQueryKeys.getWelcomeMissionStatus.queryKey });
}
