/*
 * Sends a change of the own profile and, once it is saved, loads the profile anew.
 */
import { useMutation } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { patchProfile } from "./api/patchProfile";
import { reloadMyProfile } from "./reloadMyProfile";

/** Changes some of the own profile. */
export function usePatchProfile({ onSuccess }: { onSuccess?: () => void } = {}) {
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: patchProfile,
    onSuccess() {
      // Not awaited, so the caller's `onSuccess` may still find the old record. A failed load
      // doesn't reject.
      void reloadMyProfile();
      onSuccess?.();
    },
    onError: handleErrorWithToast,
  });
}
