import { infiniteQueryOptions, type QueryKey } from "@tanstack/react-query";

/** Some services name the next page's cursor "cursor". */
export type CursorPage = { nextCursor?: string | null; cursor?: string | null };
export type CursorParams = { limit: number; cursor?: string };
type PageParam = { cursor: string | null };

const FIRST_PAGE: PageParam = { cursor: null };

/**
 * Creates infinite queries for `usePagedList`: `usePagedList(getList({ folderId }), …)`. As in query key factories,
 * `getList._def` matches the keys of all its queries.
 */
export function createCursorPaginationQuery<Params extends object, Page extends CursorPage>(
  fetchPage: (params: Params & CursorParams) => Promise<Page>,
  pageSize: number,
  name: string,
) {
  const getList = (params: Params) =>
    infiniteQueryOptions({
      queryKey: [name, params],
      // `resetToFirstPage` stores an undefined page parameter.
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

export type CursorPaginatedList<Params extends object, Page extends CursorPage> = ReturnType<
  ReturnType<typeof createCursorPaginationQuery<Params, Page>>
>;

type NumberedPagesOptions<Page> = {
  queryKey: QueryKey;
  pageSize: number;
  fetchPage: (params: { page: number; limit: number }) => Promise<Page>;
  getItems: (page: Page) => unknown[] | undefined;
};

/** For lists with page numbers from 1. The first page that isn't full is the last one. */
export const createNumberedPagesQuery = <Page>({
  queryKey,
  pageSize,
  fetchPage,
  getItems,
}: NumberedPagesOptions<Page>) =>
  infiniteQueryOptions({
    queryKey,
    queryFn: ({ pageParam }) => fetchPage({ page: pageParam, limit: pageSize }),
    initialPageParam: 1,
    getNextPageParam: (last, _pages, page) =>
      (getItems(last)?.length ?? 0) < pageSize ? undefined : page + 1,
  });

/** Gives a screen its own cache entry, so that two screens can load different numbers of pages. */
export const withScreenKey = <Query extends { queryKey: QueryKey }>(
  query: Query,
  screenName: string,
): Query => ({
  ...query,
  queryKey: [...query.queryKey, screenName],
});
