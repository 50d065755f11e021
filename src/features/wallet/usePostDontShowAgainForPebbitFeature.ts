import { useMutation } from "@tanstack/react-query";
import { getMyProfile } from "@/features/userProfile/getMyProfile";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";
import { postCostGuideDismissal } from "./api/postCostGuideDismissal";

/** Stops asking for confirmation before a feature that costs pebbits. */
export function usePostDontShowAgainForPebbitFeature() {
  const setUserProfile = useUserProfileStore((state) => state.setUserProfile);
  const { mutate } = useMutation({
    mutationFn: postCostGuideDismissal,
    onSuccess: async () => setUserProfile(await getMyProfile()),
  });
  return { updateDontShowAgainForPebbitFeature: mutate };
}
