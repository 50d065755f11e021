import type { InfiniteData, QueryKey, UseInfiniteQueryOptions } from "@tanstack/react-query";
import type { StoryPage } from "@/features/content/records";
import { usePagedList } from "@/services/query/usePagedList";

/** A paged list of stories, as grids of cards take it. */
export function useStoryList<Key extends QueryKey, PageParam>(
  query: UseInfiniteQueryOptions<StoryPage, Error, InfiniteData<StoryPage, PageParam>, Key, PageParam>,
) {
  const { items: characters, ...list } = usePagedList(query, ({ stories }) => stories);
  return { characters, ...list };
}
