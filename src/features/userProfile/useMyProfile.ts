import { useQuery } from "@tanstack/react-query";
import { askUntilAnswered } from "@/services/query/askUntilAnswered";
import { useHasOnboarding } from "./useHasOnboarding";
import { userProfileQueryKeys } from "./userProfileQueryKeys";

/** Loads the signed-in person's own profile; once loaded, `useUserProfileStore` holds it too. */
export function useMyProfile() {
  const hasOnboarding = useHasOnboarding();
  return useQuery({
    ...userProfileQueryKeys.getMyProfile,
    ...askUntilAnswered,
    enabled: hasOnboarding === true,
  });
}
