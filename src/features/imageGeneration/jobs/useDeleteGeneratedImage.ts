/*
 * Deletes one picture of a job, tells the person so, and then brings the job's cached result into
 * line. The caller's own `onSuccess` runs before the cache is touched.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { useToast } from "@/components/common/popups/useToast";
import { deleteGeneratedImage } from "@/features/imageGeneration/api/deleteGeneratedImage";
import { imageGenerationQueryKeys } from "@/features/imageGeneration/imageGenerationQueryKeys";
import type { GeneratedImageAddress } from "@/features/imageGeneration/records";

type Variables = GeneratedImageAddress & {
  /** Of the job, with those that have been deleted. */
  imageCount: number;
  onSuccess?: () => void;
};

export function useDeleteGeneratedImage() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: ({ generationId, imageId }: Variables) => deleteGeneratedImage({ generationId, imageId }),
    onSuccess(_answer, { generationId, imageCount, onSuccess }) {
      toast({ title: "이미지가 삭제되었어요" });
      onSuccess?.();
      const { queryKey } = imageGenerationQueryKeys.getImageGenerationResult({ generationId });
      // A job ordered with one picture has nothing left, so its cached result is dropped. A job of
      // 4 is read again, even if the other 3 were deleted earlier, because the count includes
      // those.
      if (imageCount > 1) return queryClient.invalidateQueries({ queryKey });
      queryClient.removeQueries({ queryKey });
    },
    onError: handleErrorWithToast,
  });
}
