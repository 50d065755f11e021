import { infiniteQueryOptions, type QueryKey } from "@tanstack/react-query";

/** Some services call the next page's cursor just "cursor". */
export type CursorPage = { nextCursor?: string | null; cursor?: string | null };
export type CursorParams = { limit: number; cursor?: string };
type PageParam = { cursor: string | null };

const FIRST_PAGE: PageParam = { cursor: null };

/**
 * Describes a list that is read page by page: `getList({ folderId })` goes into `usePagedList`. `getList._def` is what
 * the keys of all its variants begin with, as in key factories.
 */
export function createCursorPaginationQuery<Params extends object, Page extends CursorPage>(
  fetchPage: (params: Params & CursorParams) => Promise<Page>,
  pageSize: number,
  name: string,
) {
  const getList = (params: Params) =>
    infiniteQueryOptions({
      queryKey: [name, params],
      // A list that was reset to its first page holds an empty page parameter.
      queryFn: ({ pageParam }: { pageParam: PageParam | undefined }) =>
        fetchPage({ ...params, limit: pageSize, cursor: pageParam?.cursor ?? undefined }),
      initialPageParam: FIRST_PAGE as PageParam | undefined,
      getNextPageParam: ({ nextCursor, cursor = null }): PageParam | undefined => {
        const next = nextCursor === undefined ? cursor : nextCursor;
        return next ? { cursor: next } : undefined;
      },
    });
  return Object.assign(getList, { _def: [name] as const });
}

/** One such list, as `getList(params)` describes it. */
export type CursorPaginatedList<Params extends object, Page extends CursorPage> = ReturnType<
  ReturnType<typeof createCursorPaginationQuery<Params, Page>>
>;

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

/** The same list with pages of its own, so that two screens which show it don't turn each other's. */
export const withScreenKey = <Query extends { queryKey: QueryKey }>(
  query: Query,
  screenName: string,
): Query => ({
  ...query,
  queryKey: [...query.queryKey, screenName],
});
