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

const standAlone = () => false;

/** The turns of a newest-first list: the versions of the newest answer stand together. */
export function groupRerollMessages(messages: ChatMessage[]): MessageGroup[] {
  const next = messages.findIndex(
    (message) => message.role === "user" || !isSameTurn(message, messages[0] ?? message),
  );
  // An opening in several parts is no choice between them.
  const versions = Math.max(next, 0);
  return [
    ...groupVersions(messages.slice(0, versions), isSameTurn),
    ...groupVersions(messages.slice(versions), standAlone),
  ];
}

const NONE: ChatMessage[] = [];

/** The room's turns from the oldest that is loaded to the newest, in either order of loading. */
export function useEpisodeChatMessageList() {
  const { chatId, sortOrder } = useEpisodeChatDataState();
  const list = useGetEpisodeChatMessageList(chatId, sortOrder);
  const { data = NONE, hasNextPage, isFetchNextPageError, isPending, isError, refetch } = list;
  // An answer's place may have been saved when the app was closed: without its text it is nothing.
  const writtenId = useStreamingId(chatId);
  const messages = data.filter(({ hasStreamed, streamingId }) => !hasStreamed || streamingId === writtenId);
  const newestFirst = sortOrder === ChatMessageListSortOrder.DESC ? messages : messages.reverse();

  return {
    messageGroupList: groupRerollMessages(newestFirst).reverse(),
    handleFetchNextPage: useNextPage(list),
    hasNextPage,
    isFetchNextPageError,
    /** Nothing is known of the messages yet. */
    isPending,
    hasFailed: isError && data === NONE,
    refetch,
  };
}

export function useEpisodeChatSortHandler(listRef: RefObject<LegendListRef | null>, isLoaded: boolean) {
  const { sortOrder } = useEpisodeChatDataState();
  const { setSortOrder } = useEpisodeChatDataAction();
  const { streamingStatus } = useEpisodeChatSocketState();
  const { consumeScheduledSubmitMessage } = useEpisodeChatSocketAction();
  const isReady = isLoaded && streamingStatus === EpisodeChatStreamingStatus.READY;
  return useSortHandler({ listRef, sortOrder, setSortOrder, isReady, consumeScheduledSubmitMessage });
}
