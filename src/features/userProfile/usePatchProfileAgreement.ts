import { useMutation } from "@tanstack/react-query";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { type ProfileAgreement, patchProfileAgreement } from "./api/patchProfileAgreement";
import { useUpdateProfile } from "./useUpdateProfile";

type Variables = ProfileAgreement & { onSuccessCallback?: () => void };

/** Notes on the profile that its owner has seen or accepted a notice that comes once. */
export function usePatchProfileAgreement() {
  const updateProfile = useUpdateProfile();
  return useMutation({
    mutationFn: ({ profileId, isAgreed, type }: Variables) =>
      patchProfileAgreement({ profileId, isAgreed, type }),
    async onSuccess(_answer, { onSuccessCallback }) {
      if (useCurrentUserStore.getState().currentUser) await updateProfile();
      onSuccessCallback?.();
    },
  });
}
