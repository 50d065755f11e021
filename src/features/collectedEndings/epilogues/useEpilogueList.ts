/*
 * Flattens a paged epilogue query into one list and adds the first page's `totalCount`, which is
 * undefined until that page is there. The other fields of `usePagedList` pass through.
 */
import type { InfiniteData, QueryKey, UseInfiniteQueryOptions } from "@tanstack/react-query";
import type { EpiloguePage } from "@/features/collectedEndings/records";
import { usePagedList } from "@/services/query/usePagedList";

export const useEpilogueList = <Key extends QueryKey, PageParam>(
  query: UseInfiniteQueryOptions<EpiloguePage, Error, InfiniteData<EpiloguePage, PageParam>, Key, PageParam>,
) => {
  const { items, firstPage, ...list } = usePagedList(query, ({ list }) => list);
  return { ...list, epilogues: items, totalCount: firstPage?.totalCount };
};
