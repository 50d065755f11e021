/*
 * Gives the open room's messages together with their loading, failure and paging state. The room's
 * status and talk setting choose the query, and its pages are joined by the select function.
 */
import { useMessageList, useNextPage } from "@/features/chat/messageList";
import { joinMessagePages } from "@/features/chat/messagePages";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import type { PartyMessage } from "@/features/partyChat/records";
import { getPartyMessageList } from "./getPartyMessageList";

/**
 * Compared by identity below, so an empty list that did load isn't mistaken for missing data.
 */
const NONE: PartyMessage[] = [];

/** The room's messages, the newest first. */
export function useGetPartyChatMessageList() {
  const room = usePartyChatDataState();
  const query = getPartyMessageList(room);
  const { data = NONE, ...loading } = useMessageList({ query, select: joinMessagePages });
  return {
    messages: data,
    isLoading: loading.isPending,
    hasFailed: loading.isError && data === NONE,
    isFetchNextPageError: loading.isFetchNextPageError,
    refetch: () => void loading.refetch(),
    handleFetchNextPage: useNextPage(loading),
  };
}
