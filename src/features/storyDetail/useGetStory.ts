/*
 * Reads one story through the shared query options and renames the result for its callers.
 */
import { useQuery } from "@tanstack/react-query";
import { homeQueryKeys } from "@/features/content/homeQueryKeys";
import { throwWithoutData } from "@/services/query/throwWithoutData";

/** In older names a story is a "character". */
export function useGetStory({ storyId, throwOnError = false }: { storyId?: string; throwOnError?: boolean }) {
  // Without a storyId the query is disabled, so the empty fallback is never requested and
  // isLoading stays false.
  const { data, isLoading, refetch } = useQuery({
    ...homeQueryKeys.getStory(storyId ?? ""),
    enabled: Boolean(storyId),
    throwOnError: throwOnError && throwWithoutData,
  });
  return { character: data, isLoadingCharacter: isLoading, refetch };
}
