/*
 * Sends a like change for a picture and then marks the job's cached result as stale, so that the
 * stored state is read again.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { patchGeneratedImageLike } from "@/features/imageGeneration/api/patchGeneratedImageLike";
import { imageGenerationQueryKeys } from "@/features/imageGeneration/imageGenerationQueryKeys";

export function usePatchGeneratedImageLike() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: patchGeneratedImageLike,
    // The promise is returned, so the mutation stays pending until the refetch of a shown result
    // has ended.
    onSuccess: (_answer, { generationId }) =>
      queryClient.invalidateQueries({
        queryKey: imageGenerationQueryKeys.getImageGenerationResult({ generationId }).queryKey,
      }),
    onError: handleErrorWithToast,
  });
}
