/*
 * Loads trending characters for a type and the current query target, and reduces the query to what
 * a list needs. Failure is set only when the first load fails, and the list is empty until data
 * arrives.
 */
import { useQuery } from "@tanstack/react-query";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { useGuestQueryTarget } from "@/features/home/targetPreference";

/** The new characters that are talked about, in one answer. */
export function useGetTrendingCharacterRecommendations({ type }: { type: string }) {
  const target = useGuestQueryTarget();
  const { data, isLoading, isFetching, isLoadingError, refetch } = useQuery(
    homeQueryKeys.getTrendingCharacterRecommendations({ target, type }),
  );
  const failure = isLoadingError ? ("all" as const) : undefined;
  return { characters: data?.characters ?? [], isLoading, isFetching, failure, retry: () => void refetch() };
}
