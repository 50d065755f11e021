import { infiniteQueryOptions } from "@tanstack/react-query";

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
