import { type ReactNode, useState } from "react";
import { MessageRecommendationList } from "@/components/storyChat/suggestions/MessageRecommendationList";
import { useEpisodeChatSocketState } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { EpisodeChatStreamingStatus } from "@/features/storyChat/enums";
import { LastStreamingMinHeightContainer } from "./LastStreamingMinHeightContainer";
import { useMessageList } from "./MessageListContext";

type Props = {
  /** The turn is the newest answer. An older one stands in the same frame, so that it isn't drawn anew. */
  isFirst: boolean;
  /** It is being written. */
  isStreaming: boolean;
  onHeightChange: (height: number) => void;
  children: ReactNode;
};

/** Gives the newest answer room to grow into, and shows under it what the reader may say next. */
export function EpisodeChatFirstItemContainer({ isFirst, isStreaming, onHeightChange, children }: Props) {
  const { hasOneMessage, answerHeight, suggestionsHeight, sortOrder, scrollToBottom } = useMessageList();
  const isNextComing = useEpisodeChatSocketState().streamingStatus === EpisodeChatStreamingStatus.LOADING;
  // The room stays until the next turn: the text must not move under the reader's eyes when its last word is there.
  const [hasRoom, setHasRoom] = useState(isStreaming);
  if (isStreaming && !hasRoom) setHasRoom(true);
  if (!isFirst && hasRoom && !isNextComing) setHasRoom(false);

  return (
    <LastStreamingMinHeightContainer
      isFirst={isFirst}
      isLast={isFirst && !hasOneMessage}
      isStreaming={hasRoom}
      isNextComing={isNextComing}
      minStreamingHeight={answerHeight}
      onHeightChange={onHeightChange}
    >
      {children}
      {isFirst && (
        <MessageRecommendationList
          scrollToBottom={scrollToBottom}
          sortOrder={sortOrder}
          onHeightChange={(height) => suggestionsHeight.set(height)}
        />
      )}
    </LastStreamingMinHeightContainer>
  );
}
