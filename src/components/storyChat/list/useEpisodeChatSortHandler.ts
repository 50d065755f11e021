/*
 * Connects the shared sort handler to this room by handing it the list, the current order with its
 * setter, and the action that consumes a scheduled message. The order itself lives in the room's
 * data context, not here.
 */
import type { LegendListRef } from "@legendapp/list/react-native";
import type { RefObject } from "react";
import { useSortHandler } from "@/components/chat/RoomMessageList";
import {
  useEpisodeChatDataAction,
  useEpisodeChatDataState,
} from "@/features/storyChat/contexts/EpisodeChatDataContext";
import {
  EpisodeChatStreamingStatus,
  useEpisodeChatSocketAction,
  useEpisodeChatSocketState,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";

export function useEpisodeChatSortHandler(listRef: RefObject<LegendListRef | null>, isLoaded: boolean) {
  const { sortOrder } = useEpisodeChatDataState();
  const { setSortOrder } = useEpisodeChatDataAction();
  const { streamingStatus } = useEpisodeChatSocketState();
  const { consumeScheduledSubmitMessage } = useEpisodeChatSocketAction();
  // Both must hold: the caller's messages are loaded and the socket is READY.
  const isReady = isLoaded && streamingStatus === EpisodeChatStreamingStatus.READY;
  return useSortHandler({ listRef, sortOrder, setSortOrder, isReady, consumeScheduledSubmitMessage });
}
