import type { LegendListRef } from "@legendapp/list/react-native";
import { type RefObject, useLayoutEffect, useRef } from "react";
import { useEpisodeChatSocketState } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { EpisodeChatStreamingStatus } from "@/features/storyChat/enums";

const { READY, STREAMING } = EpisodeChatStreamingStatus;

/**
 * With an answer's last word the list stops: a step that it still owes to earlier words would jump to what comes below.
 * A quick answer ends while it is still being brought into view: that scroll, given to the returned function, goes on.
 */
export function useLetTextRest(listRef: RefObject<LegendListRef | null>) {
  const { streamingStatus } = useEpisodeChatSocketState();
  const wasStreaming = useRef(false);
  const bringing = useRef<Promise<void>>(undefined);
  useLayoutEffect(() => {
    if (wasStreaming.current && streamingStatus === READY && !bringing.current)
      listRef.current?.cancelScroll();
    wasStreaming.current = streamingStatus === STREAMING;
  }, [listRef, streamingStatus]);

  return async (scroll?: Promise<void>) => {
    bringing.current = scroll;
    await scroll;
    if (bringing.current === scroll) bringing.current = undefined;
  };
}
