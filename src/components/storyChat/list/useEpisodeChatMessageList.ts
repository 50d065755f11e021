/*
 * Turns the room's loaded messages into groups for the list and prepares its sort handler.
 * Messages are filtered, put newest first whatever the sort order, grouped, and the groups
 * reversed. Grouping depends on that order, because it looks for the versions of the newest answer
 * at the front.
 */
import type { LegendListRef } from "@legendapp/list/react-native";
import type { RefObject } from "react";
import { useSortHandler } from "@/components/chat/RoomMessageList";
import { useNextPage } from "@/features/chat/messageList";
import { groupVersions } from "@/features/chat/messagePages";
import { ChatMessageListSortOrder } from "@/features/chat/records";
import { useStreamingId } from "@/features/chat/streamingAnswers";
import {
  useEpisodeChatDataAction,
  useEpisodeChatDataState,
} from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type { MessageGroup } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import {
  EpisodeChatStreamingStatus,
  useEpisodeChatSocketAction,
  useEpisodeChatSocketState,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { isSameTurn, useGetEpisodeChatMessageList } from "@/features/storyChat/messages";
import type { ChatMessage } from "@/features/storyChat/records";

const isNeverSameTurn = () => false;

/** Groups the versions of the newest answer. `messages` is newest-first. */
export function groupRerollMessages(messages: ChatMessage[]): MessageGroup[] {
  // Finds where the newest answer's versions end: at a user message or at another turn. For
  // answers T, T, T, then a user message, it is 3, so the first three form one group and the rest
  // stand alone. If no such end is found, -1 becomes 0 and no versions are joined.
  const next = messages.findIndex(
    (message) => message.role === "user" || !isSameTurn(message, messages[0] ?? message),
  );
  // Opening messages have no user message before them and stay separate.
  const versions = Math.max(next, 0);
  return [
    ...groupVersions(messages.slice(0, versions), isSameTurn),
    ...groupVersions(messages.slice(versions), isNeverSameTurn),
  ];
}

/**
 * One shared array, so that `hasFailed` can tell by identity that no data ever arrived. An error
 * after messages have loaded leaves them on screen.
 */
const NO_MESSAGES: ChatMessage[] = [];

/** The room's turns, always oldest first. */
export function useEpisodeChatMessageList() {
  const { chatId, sortOrder } = useEpisodeChatDataState();
  const list = useGetEpisodeChatMessageList(chatId, sortOrder);
  const { data = NO_MESSAGES, hasNextPage, isFetchNextPageError, isPending, isError, refetch } = list;
  // Drops cached placeholders of answers that stopped streaming when the app was closed.
  const activeStreamingId = useStreamingId(chatId);
  // A message marked `hasStreamed` stays only while its id is the active one; the others always
  // stay.
  const messages = data.filter(
    ({ hasStreamed, streamingId }) => !hasStreamed || streamingId === activeStreamingId,
  );
  // `reverse` works in place, which is fine on the new array from `filter` but would reorder the
  // query's own data.
  const newestFirst = sortOrder === ChatMessageListSortOrder.DESC ? messages : messages.reverse();

  // Only the groups are reversed, not their contents: [a3, a2, a1], [u] becomes [u], [a3, a2, a1].
  // The first message of a group is therefore still its newest version.
  return {
    messageGroupList: groupRerollMessages(newestFirst).reverse(),
    handleFetchNextPage: useNextPage(list),
    hasNextPage,
    isFetchNextPageError,
    isPending,
    hasFailed: isError && data === NO_MESSAGES,
    refetch,
  };
}

export function useEpisodeChatSortHandler(listRef: RefObject<LegendListRef | null>, isLoaded: boolean) {
  const { sortOrder } = useEpisodeChatDataState();
  const { setSortOrder } = useEpisodeChatDataAction();
  const { streamingStatus } = useEpisodeChatSocketState();
  const { consumeScheduledSubmitMessage } = useEpisodeChatSocketAction();
  // Loaded messages alone are not enough: while an answer loads or streams, or the line is cut,
  // this is false.
  const isReady = isLoaded && streamingStatus === EpisodeChatStreamingStatus.READY;
  return useSortHandler({ listRef, sortOrder, setSortOrder, isReady, consumeScheduledSubmitMessage });
}
