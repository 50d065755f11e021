/*
 * Loads trending stories for a type, the current query target and an optional filter, which
 * toSafetyFilter turns into query fields. Failure is set only when the first load fails, and the
 * list is empty until data arrives.
 */
import { useQuery } from "@tanstack/react-query";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { toSafetyFilter } from "@/features/home/curations";
import { useGuestQueryTarget } from "@/features/home/targetPreference";

/** The new stories that are talked about, in one answer. */
export function useGetTrendingStoryRecommendations({ type, filter }: { type: string; filter?: string }) {
  const target = useGuestQueryTarget();
  const { data, isLoading, isFetching, isLoadingError, refetch } = useQuery(
    homeQueryKeys.getTrendingStoryRecommendations({ target, type, ...toSafetyFilter(filter) }),
  );
  const failure = isLoadingError ? ("all" as const) : undefined;
  return { stories: data?.stories ?? [], isLoading, isFetching, failure, retry: () => void refetch() };
}
