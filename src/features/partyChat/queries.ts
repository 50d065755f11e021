/*
 * Defines the paged and keyed queries of the party feature and the hooks that read them. The
 * queries are built and given their metadata while the module loads. The hooks then spread a keyed
 * query into `useQuery` and add their own rules for when to fetch, retry or throw, and for what
 * counts as a failure. `useResetPartyChat` builds the same keys to invalidate what these hooks
 * show.
 */
import { createQueryKeys } from "@lukemorales/query-key-factory";
import { useQuery, useQueryClient } from "@tanstack/react-query";
import { getGenres, getStories } from "@/features/content/api";
import { isTransientError } from "@/services/http/errors";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { retryTransientErrors, throwWithoutData } from "@/services/query/errorOptions";
import { createCursorPaginationQuery } from "@/services/query/pagedQueries";
import { addQueryMeta } from "@/services/query/rootQueryClient";
import {
  getPartyChat,
  getPartyChatEmojis,
  getPartyChatHeroBanner,
  getPartyChatMembers,
  getPartyChatMessageList,
  getPartyChatRoomList,
  getPartyChatSettings,
  getPartyChats,
  getPartyChatsByStoryId,
  getUserPartyChat,
} from "./api";
import { usePartyChatDataState } from "./contexts/PartyChatDataContext";
import type { PartyChatEmoji } from "./records";

export const partyChatInfinityQuery = {
  getPartyChatMessageList: createCursorPaginationQuery(
    getPartyChatMessageList,
    20,
    "getPartyChatMessageList",
  ),
  getPartyChatRoomList: createCursorPaginationQuery(getPartyChatRoomList, 20, "getPartyChatRoomList"),
  getPartyChatStories: createCursorPaginationQuery(getStories, 12, "getPartyChatStories"),
  getPartyChats: createCursorPaginationQuery(getPartyChats, 10, "getPartyChats"),
};

addQueryMeta(
  { isBlockDependent: true },
  partyChatInfinityQuery.getPartyChats,
  partyChatInfinityQuery.getPartyChatStories,
);
// These flags belong to the query definitions, so they hold for each room's messages and not just
// for one list.
addQueryMeta(
  { isSaved: true },
  partyChatInfinityQuery.getPartyChatMessageList,
  partyChatInfinityQuery.getPartyChatRoomList,
);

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

// Functions offer `_def`, their key without the id. An entry with a null key has nothing after its
// name, so its `queryKey` serves as the definition.
addQueryMeta(
  { isSaved: true },
  partyChatQueryKeys.getPartyChat,
  { _def: partyChatQueryKeys.getPartyChatEmojis.queryKey },
  { _def: partyChatQueryKeys.getPartyChatSettings.queryKey },
  partyChatQueryKeys.getUserPartyChat,
);

/** Refetches the party when its screen gets focus. */
export function useGetPartyChat(partyChatId = "") {
  // Without focus the query isn't subscribed. If nothing else observes the party, an invalidation
  // then only marks it stale, and the fetch waits until the screen is focused again.
  const isFocused = useIsScreenFocused();
  const {
    data: partyChat,
    isLoading,
    isError,
    error,
    refetch,
  } = useQuery({
    ...partyChatQueryKeys.getPartyChat(partyChatId),
    enabled: partyChatId !== "",
    subscribed: isFocused,
    retry: retryTransientErrors,
  });
  /** The party doesn't exist any more, or couldn't be loaded. */
  const hasFailed = error !== null && !(partyChat && isTransientError(error));
  // `isError` and `hasFailed` can differ: a transient error over a cached party sets only
  // `isError`, so the party can stay on screen. The same error without a party, or a lasting error
  // over a cached one, sets both.
  return { partyChat, isLoading, isError, hasFailed, error, refetch };
}

export function useGetPartyChatsByStoryId({ storyId = "" }: { storyId?: string }) {
  const { data, refetch } = useQuery({
    ...partyChatQueryKeys.getPartyChatsByStoryId(storyId),
    enabled: storyId !== "",
  });
  // Loading, failed and disabled queries without data all read as an empty list, so `partyChats`
  // alone can't prove that a story has no parties.
  return { partyChats: data?.partyChats ?? [], refetch };
}

/** The user's membership of a party. */
export function useGetUserPartyChat(
  userPartyChatId = "",
  { throwOnError = false }: { throwOnError?: boolean } = {},
) {
  // By default an error isn't thrown, and the caller just gets the cached membership or undefined.
  // With `throwOnError`, `throwWithoutData` decides which errors are thrown during render.
  const { data: partyChat } = useQuery({
    ...partyChatQueryKeys.getUserPartyChat(userPartyChatId),
    enabled: userPartyChatId !== "",
    throwOnError: throwOnError && throwWithoutData,
  });
  return { partyChat };
}

export function useGetPartyChatMembers(partyChatId: string) {
  // A failed refetch keeps the cached members and leaves `hasFailed` false; it is true only when
  // there is nothing to show.
  const { data, isError, refetch } = useQuery(partyChatQueryKeys.getPartyChatMembers(partyChatId));
  return { members: data?.members ?? [], hasFailed: isError && !data, refetch };
}

/** The user's settings for all parties, once they are loaded. */
export const useGetPartyChatSettings = () =>
  useQuery({ ...partyChatQueryKeys.getPartyChatSettings, throwOnError: throwWithoutData }).data;

/**
 * Shared, so that `emojis` keeps its identity between renders until data arrives.
 */
const NO_EMOJIS: PartyChatEmoji[] = [];

export function useGetPartyChatEmojis() {
  const { data } = useQuery(partyChatQueryKeys.getPartyChatEmojis);
  return { emojis: data?.emojis ?? NO_EMOJIS };
}

/** Refetches the open party and the user's membership. */
export function useResetPartyChat() {
  const queryClient = useQueryClient();
  const { partyChatId, userPartyChatId } = usePartyChatDataState();
  // `void` drops the promise, so callers can't wait for the refetch or see its outcome here.
  const reset = ({ queryKey }: { queryKey: readonly unknown[] }) =>
    void queryClient.invalidateQueries({ queryKey });
  return {
    // The party and its member list are cached under different keys, so both have to be
    // invalidated.
    resetPartyChat() {
      reset(partyChatQueryKeys.getPartyChat(partyChatId));
      reset(partyChatQueryKeys.getPartyChatMembers(partyChatId));
    },
    // Keyed by the membership's id, not the party's, which is why the context has to supply both.
    resetUserPartyChat: () => reset(partyChatQueryKeys.getUserPartyChat(userPartyChatId)),
  };
}
