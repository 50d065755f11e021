/*
 * Runs a paged query through usePagedList, taking the characters out of its pages, and returns the
 * resulting items under the name characters, next to the other fields of the list.
 */
import type { InfiniteData, QueryKey, UseInfiniteQueryOptions } from "@tanstack/react-query";
import type { CharacterPage } from "@/features/content/records";
import { usePagedList } from "@/services/query/usePagedList";

/** A paged list of characters, as grids of cards take it. */
export function useCharacterList<Key extends QueryKey, PageParam>(
  query: UseInfiniteQueryOptions<
    CharacterPage,
    Error,
    InfiniteData<CharacterPage, PageParam>,
    Key,
    PageParam
  >,
) {
  const { items, ...list } = usePagedList(query, ({ characters }) => characters);
  return { characters: items, ...list };
}
