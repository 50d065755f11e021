/*
 * Requests a random picture on demand and hands its address to onChange, or shows a toast on
 * failure.
 */
import { useMutation } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { getRandomProfileImage } from "@/features/userProfile/myQueryKeys";

/** Asks for another picture with each press. */
export function useRandomPicture(onChange: (url: string) => void) {
  const { handleErrorWithToast } = useApiErrorHandler();
  const { mutate, isPending } = useMutation({
    mutationFn: getRandomProfileImage,
    // Without an image in the response, onChange is not called and the old picture stays.
    onSuccess: ({ image }) => image && onChange(image),
    onError: handleErrorWithToast,
  });
  return { drawPicture: () => mutate(), isDrawing: isPending };
}
