import { type InfiniteData, type QueryClient, type QueryKey, useQueryClient } from "@tanstack/react-query";
import { useMemo } from "react";

type Item = { _id: string };
type Page = Record<string, unknown>;
type Target = {
  /** What the keys of the edited lists begin with. */
  keys: readonly QueryKey[];
  /** Where a page holds its items. */
  field: string;
};

/** Edits of the items in lists that are read page by page; lists that aren't loaded stay as they are. */
export function createPageEdits<Listed extends Item>(client: QueryClient, { keys, field }: Target) {
  const getItems = (page: Page) => (page[field] ?? []) as Listed[];

  function edit(change: (pages: Listed[][]) => Listed[][]) {
    for (const queryKey of keys) {
      client.setQueriesData<InfiniteData<Page>>({ queryKey }, (list) => {
        if (!list) return list;
        const changed = change(list.pages.map(getItems));
        return { ...list, pages: list.pages.map((page, index) => ({ ...page, [field]: changed[index] })) };
      });
    }
  }

  return {
    /** Lays the given fields over the item with this id. */
    mutateItem: (fields: Partial<Listed>) =>
      edit((pages) =>
        pages.map((items) => items.map((item) => (item._id === fields._id ? { ...item, ...fields } : item))),
      ),

    /** Puts the given record in place of the listed one, at a place of a loaded page. Already there, it stays as it is. */
    moveItem: (moved: Listed, page: number, place: number) =>
      edit((pages) => {
        const isListed = pages.some((items) => items.some(({ _id }) => _id === moved._id));
        if (!isListed || !pages[page] || pages[page][place]?._id === moved._id) return pages;
        const others = pages.map((items) => items.filter(({ _id }) => _id !== moved._id));
        others[page]?.splice(place, 0, moved);
        return others;
      }),

    removeItems: (ids: string[]) =>
      edit((pages) => pages.map((items) => items.filter(({ _id }) => !ids.includes(_id)))),
  };
}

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

/** Of a list that was read page by page the first one: the rest comes with scrolling. Other answers stay whole. */
export function cutToFirstPage(data: unknown): unknown {
  const { pages, pageParams } = (data ?? {}) as Partial<InfiniteData<unknown>>;
  if (!pages || !pageParams || pages.length < 2) return data;
  return { pages: pages.slice(0, 1), pageParams: pageParams.slice(0, 1) };
}
