import { useQuery } from "@tanstack/react-query";
import { imageGenerationQueryKeys } from "@/features/imageGeneration/imageGenerationQueryKeys";

const RETRY_MS = 3000;

/** A job as it is stored. Nothing else tells whether it still runs. */
export function useGetImageGenerationResult({
  generationId = "",
  enabled = true,
}: {
  generationId?: string;
  enabled?: boolean;
}) {
  return useQuery({
    ...imageGenerationQueryKeys.getImageGenerationResult({ generationId }),
    enabled,
    // Its end has been told, but couldn't be read yet.
    refetchInterval: ({ state }) =>
      state.status === "error" && state.data?.status === "running" ? RETRY_MS : false,
  });
}
