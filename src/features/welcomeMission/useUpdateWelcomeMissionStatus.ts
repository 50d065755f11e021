import { reloadMyProfile } from "@/features/userProfile/reloadMyProfile";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";

async function updateMissionStatus() {
  const { userProfile } = useUserProfileStore.getState();
  if (userProfile?.isNewbie && userProfile.hasOnboarding) await reloadMyProfile();
}

/** Newcomers have missions, and what they just did may have fulfilled one. */
export const useUpdateWelcomeMissionStatus = () => ({ updateMissionStatus });
