import { useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { imageGenerationQueryKeys } from "@/features/imageGeneration/queries";
import type { ImageGenerationType } from "@/features/imageGeneration/records";
import type { ImageGenerationController } from "@/features/imageGeneration/useImageGeneration";
import { NetworkError } from "@/services/http/NetworkError";
import { unionLogger } from "@/services/logging/unionLogger";

type Options = {
  controllers: Record<ImageGenerationType, ImageGenerationController>;
  showTab: (type: ImageGenerationType) => void;
};

function logFailure(error: unknown) {
  const isNetworkError = error instanceof NetworkError;
  unionLogger.error(
    `[ImageGeneration] handleLibrarySelect ${isNetworkError ? "failed" : "unexpected error"}`,
    {
      error: error instanceof Error ? error : new Error(String(error)),
      subtype: "handleLibrarySelect",
      type: "image_generation",
    },
  );
}

/** Shows a job of the library in the tab that it was made in. */
export function useLibrarySelect({ controllers, showTab }: Options) {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return async ({ generationId }: { generationId: string }) => {
    try {
      const job = await queryClient.fetchQuery(
        imageGenerationQueryKeys.getImageGenerationResult({ generationId }),
      );
      controllers[job.type].showJob(job);
      showTab(job.type);
    } catch (error) {
      logFailure(error);
      handleErrorWithToast(error);
    }
  };
}
