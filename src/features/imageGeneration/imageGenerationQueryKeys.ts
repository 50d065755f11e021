/*
 * Ties the cached reads for a job and for the styles to their keys. Readers and mutations must
 * take keys from here, or an invalidation misses its entry.
 */
import { createQueryKeys } from "@/services/query/createQueryKeys";
import { getImageGenerationResult } from "./api/getImageGenerationResult";
import { getImageGenerationStyles } from "./api/getImageGenerationStyles";

export const imageGenerationQueryKeys = createQueryKeys("@imageGeneration", {
  getImageGenerationResult: ({ generationId }: { generationId: string }) => ({
    queryKey: [generationId],
    queryFn: () => getImageGenerationResult({ generationId }),
  }),
  getImageGenerationStyles: { queryKey: null, queryFn: getImageGenerationStyles },
});
