/*
 * Fetches the sort orders and reshapes them for the sort popup, with built-in ones when there is
 * no answer or an empty one.
 */
import { useQuery } from "@tanstack/react-query";
import type { SortOption } from "@/components/common/popups/SortView";
import { getOriginalFilter } from "@/features/content/api";

/** Stand in while the server has named none. */
export const TAVIO_ORIGINAL_SORT_FALLBACK: SortOption[] = [
  { name: "최신순", value: "createdAt.desc" },
  { name: "좋아요 많은 순", value: "likeCount.desc" },
  { name: "대화 많은 순", value: "totalMessageCount.desc" },
];

/** The orders in which the originals can be read. */
export function useOriginalFilter() {
  const { data, isLoading } = useQuery({ queryKey: ["getOriginalFilter"], queryFn: getOriginalFilter });
  const filters = data?.filters ?? [];
  // The filter marked as default wins, then the first. It is undefined just when filters is empty,
  // so it also decides on the fallback below.
  const first = filters.find(({ isDefault }) => isDefault) ?? filters[0];
  return {
    sortTypes: first
      ? filters.map(({ name, sort }) => ({ name, value: sort }))
      : TAVIO_ORIGINAL_SORT_FALLBACK,
    defaultSort: first?.sort ?? "createdAt.desc",
    isLoading,
  };
}
