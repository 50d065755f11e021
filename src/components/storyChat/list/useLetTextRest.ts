import type { LegendListRef } from "@legendapp/list/react-native";
import { type RefObject, useLayoutEffect, useRef } from "react";
import { useEpisodeChatSocketState } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { EpisodeChatStreamingStatus } from "@/features/storyChat/enums";

const { READY, STREAMING } = EpisodeChatStreamingStatus;

/** With an answer's last word the list stops: a step that it still owes to earlier words would jump to what comes below. */
export function useLetTextRest(listRef: RefObject<LegendListRef | null>) {
  const { streamingStatus } = useEpisodeChatSocketState();
  const wasStreaming = useRef(false);
  useLayoutEffect(() => {
    if (wasStreaming.current && streamingStatus === READY) listRef.current?.cancelScroll();
    wasStreaming.current = streamingStatus === STREAMING;
  }, [listRef, streamingStatus]);
}
