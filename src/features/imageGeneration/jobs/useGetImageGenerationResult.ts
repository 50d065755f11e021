import { useQuery } from "@tanstack/react-query";
import { imageGenerationQueryKeys } from "@/features/imageGeneration/imageGenerationQueryKeys";
import { isNotFound } from "@/services/http/isNotFound";

const RETRY_MS = 3000;

/** A job as it is stored. Nothing else tells whether it still runs. */
export function useGetImageGenerationResult({
  generationId = "",
  enabled = true,
}: {
  generationId?: string;
  enabled?: boolean;
}) {
  const { data, error, isLoading, refetch } = useQuery({
    ...imageGenerationQueryKeys.getImageGenerationResult({ generationId }),
    enabled,
    // Its end has been told, but couldn't be read yet.
    refetchInterval: ({ state }) =>
      state.status === "error" && state.data?.status === "running" ? RETRY_MS : false,
  });
  return {
    data,
    isLoading,
    refetch,
    /** The job is there, and couldn't be read. */
    hasFailed: error !== null && !data && !isNotFound(error),
  };
}
