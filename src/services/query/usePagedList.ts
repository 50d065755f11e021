import {
  hashKey,
  type InfiniteData,
  type QueryKey,
  type UseInfiniteQueryOptions,
  useInfiniteQuery,
} from "@tanstack/react-query";
import { useEffect, useState } from "react";

type Query<Page, Key extends QueryKey, PageParam> = UseInfiniteQueryOptions<
  Page,
  Error,
  InfiniteData<Page, PageParam>,
  Key,
  PageParam
>;

const getOwnId = (item: unknown) => (item as { _id?: string })._id ?? item;

/** Removes items that were already on an earlier page, but keeps equal items of one page. */
function joinPages<Item>(pages: Item[][], getId: (item: Item) => unknown): Item[] {
  const known = new Set<unknown>();
  return pages.flatMap((page) => {
    const items = page.filter((item) => !known.has(getId(item)));
    for (const item of items) known.add(getId(item));
    return items;
  });
}

/**
 * The items of an infinite query. New items on the server may move others to the next page, so duplicates are removed.
 * `failure` says which request failed: "all" or "next" (page). `retry` repeats it.
 */
export function usePagedList<Page, Key extends QueryKey, PageParam, Item>(
  query: Query<Page, Key, PageParam>,
  getItems: (page: Page) => Item[] | undefined,
  getId: (item: Item) => unknown = getOwnId,
) {
  const {
    data,
    error,
    isLoading,
    isFetching,
    isFetchingNextPage,
    isError,
    hasNextPage,
    fetchNextPage,
    refetch,
  } = useInfiniteQuery(query);
  const pages = data?.pages ?? [];
  // Remembers that the end was reached, because the next page may have to wait for a refetch.
  const end = `${hashKey(query.queryKey)} ${pages.length}`;
  const [reachedEnd, setReachedEnd] = useState<string>();
  const isNextWanted = reachedEnd === end && hasNextPage;

  useEffect(() => {
    if (isNextWanted && !isFetching && !isError) void fetchNextPage();
  }, [isNextWanted, isFetching, isError, fetchNextPage]);

  const getFailure = () => {
    if (!isError) return undefined;
    if (!data) return "all";
    return isNextWanted ? "next" : undefined;
  };
  const failure = getFailure();

  return {
    items: joinPages(
      pages.map((page) => getItems(page) ?? []),
      getId,
    ),
    /** For fields of the whole list, such as a total count. */
    firstPage: pages[0],
    error,
    isLoading,
    isFetching,
    isFetchingNextPage,
    hasNextPage,
    fetchNextPage: () => setReachedEnd(end),
    refetch,
    failure,
    retry: () => void (failure === "next" ? fetchNextPage() : refetch()),
  } as const;
}
