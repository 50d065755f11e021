import { type InfiniteData, type QueryKey, useQueryClient } from "@tanstack/react-query";
import { useMemo } from "react";

type PagedQuery<Page> = {
  queryKey: QueryKey;
  // biome-ignore lint/suspicious/noExplicitAny: the fetcher's context is wider than what is passed here
  queryFn?: ((context: any) => Page | Promise<Page>) | symbol;
};

/** Edits of a cached list that is read page by page. */
export function useInfiniteQueryClientMutation() {
  const client = useQueryClient();
  return useMemo(
    () => ({
      /** Fetches the first page again and drops the others; a failure leaves the cache as it is. */
      async resetToFirstPage<Page>({ queryKey, queryFn }: PagedQuery<Page>) {
        if (typeof queryFn !== "function") throw new Error("A list without a fetcher can't be reset");
        const page = await queryFn({ pageParam: { cursor: null } });
        return client.setQueryData<InfiniteData<Page>>(queryKey, { pages: [page], pageParams: [undefined] });
      },

      mutatePage<Page>({ queryKey }: PagedQuery<Page>, edit: (page: Page, index: number) => Page) {
        client.setQueryData<InfiniteData<Page>>(
          queryKey,
          (list) => list && { ...list, pages: list.pages.map(edit) },
        );
      },
    }),
    [client],
  );
}
