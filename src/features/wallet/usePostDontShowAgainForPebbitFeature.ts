import { useMutation } from "@tanstack/react-query";
import { reloadMyProfile } from "@/features/userProfile/reloadMyProfile";
import { postCostGuideDismissal } from "./api/postCostGuideDismissal";

/** Stops asking for confirmation before a feature that costs pebbits. */
export function usePostDontShowAgainForPebbitFeature() {
  const { mutate } = useMutation({
    mutationFn: postCostGuideDismissal,
    onSuccess: reloadMyProfile,
  });
  return { updateDontShowAgainForPebbitFeature: mutate };
}
