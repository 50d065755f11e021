import { type InfiniteData, type QueryClient, type QueryKey, useQueryClient } from "@tanstack/react-query";
import { useMemo } from "react";

type Item = { _id: string };
type Page = Record<string, unknown>;
type Target = {
  /** Prefixes of the lists' query keys. */
  keys: readonly QueryKey[];
  /** The field with a page's items. */
  field: string;
};

/** Updates items in cached infinite queries. */
export function createPageEdits<ListItem extends Item>(client: QueryClient, { keys, field }: Target) {
  const getItems = (page: Page) => (page[field] ?? []) as ListItem[];

  function edit(change: (pages: ListItem[][]) => ListItem[][]) {
    for (const queryKey of keys) {
      client.setQueriesData<InfiniteData<Page>>({ queryKey }, (list) => {
        if (!list) return list;
        const changed = change(list.pages.map(getItems));
        return { ...list, pages: list.pages.map((page, index) => ({ ...page, [field]: changed[index] })) };
      });
    }
  }

  return {
    /** Merges fields into the item with this `_id`. */
    mutateItem: (fields: Partial<ListItem>) =>
      edit((pages) =>
        pages.map((items) => items.map((item) => (item._id === fields._id ? { ...item, ...fields } : item))),
      ),

    /** Moves the item to an index of a loaded page and replaces it by `moved`. */
    moveItem: (moved: ListItem, page: number, index: number) =>
      edit((pages) => {
        const isListed = pages.some((items) => items.some(({ _id }) => _id === moved._id));
        if (!isListed || !pages[page] || pages[page][index]?._id === moved._id) return pages;
        const others = pages.map((items) => items.filter(({ _id }) => _id !== moved._id));
        others[page]?.splice(index, 0, moved);
        return others;
      }),

    removeItems: (ids: string[]) =>
      edit((pages) => pages.map((items) => items.filter(({ _id }) => !ids.includes(_id)))),
  };
}

type PagedQuery<Page> = {
  queryKey: QueryKey;
  // biome-ignore lint/suspicious/noExplicitAny: only `pageParam` is passed
  queryFn?: ((context: any) => Page | Promise<Page>) | symbol;
};

export function useInfiniteQueryClientMutation() {
  const client = useQueryClient();
  return useMemo(
    () => ({
      /** Replaces all pages by a new first page. After an error the cache is unchanged. */
      async resetToFirstPage<Page>({ queryKey, queryFn }: PagedQuery<Page>) {
        if (typeof queryFn !== "function") throw new Error("The query has no queryFn");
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

/** Removes all but the first page from an infinite query's data. Other data is returned unchanged. */
export function cutToFirstPage(data: unknown): unknown {
  const { pages, pageParams } = (data ?? {}) as Partial<InfiniteData<unknown>>;
  if (!pages || !pageParams || pages.length < 2) return data;
  return { pages: pages.slice(0, 1), pageParams: pageParams.slice(0, 1) };
}
