import type { ReactNode } from "react";
import { MessageRecommendationList } from "@/components/storyChat/suggestions/MessageRecommendationList";
import { LastStreamingMinHeightContainer } from "./LastStreamingMinHeightContainer";
import { useMessageList } from "./MessageListContext";

/** Above an answer that begins, the end of the turn before stays visible. */
export const PREVIOUS_TURN_HEIGHT = 100;

type Props = {
  /** The turn is the newest answer. Older ones keep the same frame, so that they aren't mounted anew. */
  isFirst: boolean;
  isStreaming: boolean;
  children: ReactNode;
};

/** Gives the newest answer room to grow into, and shows the suggested next messages under it. */
export function EpisodeChatFirstItemContainer({ isFirst, isStreaming, children }: Props) {
  const { hasOneMessage, listHeight, sortOrder, scrollToBottom } = useMessageList();
  return (
    <LastStreamingMinHeightContainer
      isLast={isFirst && !hasOneMessage}
      isStreaming={isStreaming}
      minStreamingHeight={listHeight - PREVIOUS_TURN_HEIGHT}
    >
      {children}
      {isFirst && <MessageRecommendationList scrollToBottom={scrollToBottom} sortOrder={sortOrder} />}
    </LastStreamingMinHeightContainer>
  );
}
