import type { LegendListRef } from "@legendapp/list/react-native";
import { type RefObject, useEffect, useEffectEvent } from "react";
import { ChatMessageListSortOrder } from "@/features/chat/enums";
import {
  useEpisodeChatDataAction,
  useEpisodeChatDataState,
} from "@/features/storyChat/contexts/EpisodeChatDataContext";
import {
  useEpisodeChatSocketAction,
  useEpisodeChatSocketState,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { EpisodeChatStreamingStatus } from "@/features/storyChat/enums";

const { DESC } = ChatMessageListSortOrder;

/**
 * Turns the list round: each order is a list of its own that opens at its start. A message that was sent while it
 * stood oldest-first goes out as soon as the newest messages are there.
 */
export function useEpisodeChatSortHandler(listRef: RefObject<LegendListRef | null>, isLoaded: boolean) {
  const { sortOrder } = useEpisodeChatDataState();
  const { setSortOrder } = useEpisodeChatDataAction();
  const { streamingStatus } = useEpisodeChatSocketState();
  const { consumeScheduledSubmitMessage } = useEpisodeChatSocketAction();

  const canSend = sortOrder === DESC && isLoaded && streamingStatus === EpisodeChatStreamingStatus.READY;
  const sendScheduled = useEffectEvent(consumeScheduledSubmitMessage);
  useEffect(() => {
    if (!canSend) return;
    const frame = requestAnimationFrame(() => sendScheduled());
    return () => cancelAnimationFrame(frame);
  }, [canSend]);

  return {
    sortOrder,
    onHandleSortOrder(order: ChatMessageListSortOrder) {
      if (order !== sortOrder) setSortOrder(order);
      else if (order === DESC) void listRef.current?.scrollToEnd({ animated: true });
      else void listRef.current?.scrollToOffset({ offset: 0, animated: true });
    },
  };
}
