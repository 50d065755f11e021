/*
 * Pairs the unpaged party requests with their cache keys, so that readers and invalidations take a
 * key from the same place. Entries that need an id are functions and put it in the key, which
 * gives each party, membership or story its own cache entry. Metadata is attached to some of them
 * afterwards.
 */
import { createQueryKeys } from "@lukemorales/query-key-factory";
import { getGenres } from "@/features/content/api";
import { addQueryMeta } from "@/services/query/rootQueryClient";
import { getPartyChat } from "./api/getPartyChat";
import { getPartyChatEmojis } from "./api/getPartyChatEmojis";
import { getPartyChatHeroBanner } from "./api/getPartyChatHeroBanner";
import { getPartyChatMembers } from "./api/getPartyChatMembers";
import { getPartyChatSettings } from "./api/getPartyChatSettings";
import { getPartyChatsByStoryId } from "./api/getPartyChatsByStoryId";
import { getUserPartyChat } from "./api/getUserPartyChat";

export const partyChatQueryKeys = createQueryKeys("@partyChat", {
  getGenre: { queryKey: ["genres", "partyChat"], queryFn: () => getGenres("partyChat") },
  getPartyChat: (partyChatId: string) => ({
    queryKey: [partyChatId],
    queryFn: () => getPartyChat({ partyChatId }),
  }),
  getPartyChatEmojis: { queryKey: null, queryFn: getPartyChatEmojis },
  getPartyChatHeroBanner: { queryKey: ["heroBanner"], queryFn: getPartyChatHeroBanner },
  getPartyChatMembers: (partyChatId: string) => ({
    queryKey: [partyChatId],
    queryFn: () => getPartyChatMembers({ partyChatId }),
  }),
  getPartyChatSettings: { queryKey: null, queryFn: getPartyChatSettings },
  getPartyChatsByStoryId: (storyId: string) => ({
    queryKey: [storyId],
    queryFn: () => getPartyChatsByStoryId(storyId),
  }),
  getUserPartyChat: (userPartyChatId: string) => ({
    queryKey: [userPartyChatId],
    queryFn: () => getUserPartyChat({ userPartyChatId }),
  }),
});

// `_def` is the key without the id and so covers each id. Entries with a null key have that bare
// form as their `queryKey`, hence the wrapping.
addQueryMeta(
  { isSaved: true },
  partyChatQueryKeys.getPartyChat,
  { _def: partyChatQueryKeys.getPartyChatEmojis.queryKey },
  { _def: partyChatQueryKeys.getPartyChatSettings.queryKey },
  partyChatQueryKeys.getUserPartyChat,
);
