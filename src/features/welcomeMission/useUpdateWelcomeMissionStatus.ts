import { getMyProfile } from "@/features/userProfile/getMyProfile";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";

async function updateMissionStatus() {
  const { userProfile, setUserProfile } = useUserProfileStore.getState();
  if (userProfile?.isNewbie && userProfile.hasOnboarding) setUserProfile(await getMyProfile());
}

/** Newcomers have missions, and what they just did may have fulfilled one. */
export const useUpdateWelcomeMissionStatus = () => ({ updateMissionStatus });
