import { infiniteQueryOptions, type QueryKey } from "@tanstack/react-query";

type Options<Page> = {
  queryKey: QueryKey;
  pageSize: number;
  fetchPage: (params: { page: number; limit: number }) => Promise<Page>;
  getItems: (page: Page) => unknown[] | undefined;
};

/** A list that the server gives by page numbers, from 1: it ends with the first page that isn't full. */
export const createNumberedPagesQuery = <Page>({ queryKey, pageSize, fetchPage, getItems }: Options<Page>) =>
  infiniteQueryOptions({
    queryKey,
    queryFn: ({ pageParam }) => fetchPage({ page: pageParam, limit: pageSize }),
    initialPageParam: 1,
    getNextPageParam: (last, _pages, page) =>
      (getItems(last)?.length ?? 0) < pageSize ? undefined : page + 1,
  });
