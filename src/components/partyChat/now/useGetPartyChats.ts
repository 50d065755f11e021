import type { Genre } from "@/features/content/records";
import { partyChatInfinityQuery } from "@/features/partyChat/partyChatInfinityQuery";
import { withScreenKey } from "@/services/query/pagedQueries";
import { usePagedList } from "@/services/query/usePagedList";

type Options = { selectedGenres: Genre[]; screenName: string };

/** Public parties that wait for people. They change by the minute: nothing of them is kept. */
export function useGetPartyChats({ selectedGenres, screenName }: Options) {
  const genreIds = selectedGenres.map(({ _id }) => _id).join(",") || undefined;
  const { items: partyChats, ...list } = usePagedList(
    {
      ...withScreenKey(partyChatInfinityQuery.getPartyChats({ genreIds }), screenName),
      gcTime: 0,
      staleTime: 0,
      refetchOnWindowFocus: false,
    },
    (page) => page.partyChats,
  );
  return { partyChats, ...list };
}
