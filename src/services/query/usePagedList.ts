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

/** Leaves out what an earlier page has shown. Two that are alike on the same page are two. */
function joinPages<Item>(pages: Item[][], getId: (item: Item) => unknown): Item[] {
  const known = new Set<unknown>();
  return pages.flatMap((page) => {
    const items = page.filter((item) => !known.has(getId(item)));
    for (const item of items) known.add(getId(item));
    return items;
  });
}

/**
 * A list that is read page by page, its items each once: a new one moves the others on to the next page.
 * `failure` tells what is missing: everything, or what follows the last item. `retry` asks for just that.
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
  // The end of the list that the reader has reached. Its next page may have to wait for a refresh or a connection.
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
    /** Tells what holds for the whole list, as how long it is. */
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
