/*
 * Loads the stories of an address page by page and joins the pages into one list. An empty address
 * keeps the query disabled.
 */
import { useInfiniteQuery } from "@tanstack/react-query";
import { homeInfiniteQueries } from "@/features/content/homeInfiniteQueries";
import { joinStories } from "@/features/content/joinStories";

/** The stories behind one of the addresses that come with a section. */
export function useHomeStoryList(resourceUrl: string) {
  const { data, isLoading, isError, refetch, ...paging } = useInfiniteQuery({
    ...homeInfiniteQueries.getStoriesByResourceUrl({ resourceUrl }),
    enabled: resourceUrl !== "",
  });
  const { isFetching, isFetchingNextPage, hasNextPage, fetchNextPage } = paging;
  // A failed refetch does not set hasFailed while earlier pages are still there to show.
  return {
    characters: joinStories(data?.pages),
    isLoadingCharacters: isLoading,
    hasFailed: isError && !data,
    refetch,
    isFetching,
    isFetchingNextPage,
    hasNextPage,
    fetchNextPage,
  };
}
