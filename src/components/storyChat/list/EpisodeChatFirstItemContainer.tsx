import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from "react";
import { View } from "react-native";
import { MessageRecommendationList } from "@/components/storyChat/suggestions/MessageRecommendationList";
import { LastStreamingMinHeightContainer } from "./LastStreamingMinHeightContainer";
import { useMessageList } from "./MessageListContext";
import { useIsNextComing } from "./useIsNextComing";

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
  const { hasOneMessage, answerHeight, below, sortOrder, scrollToBottom } = useMessageList();
  const isNextComing = useIsNextComing();
  // The room stays until the next turn: the text must not move under the reader's eyes when its last word is there.
  const [hasRoom, setHasRoom] = useState(isStreaming);
  if (isStreaming && !hasRoom) setHasRoom(true);
  if (!isFirst && hasRoom && !isNextComing) setHasRoom(false);

  const heights = useRef({ turn: 0, answer: 0 });
  const measure = (change: Partial<typeof heights.current>) => {
    Object.assign(heights.current, change);
    if (isFirst) below.all.set(heights.current.turn - heights.current.answer);
  };
  // The turn before becomes the newest one when that is deleted.
  const measureAgain = useEffectEvent(() => measure({}));
  useEffect(() => {
    if (isFirst) measureAgain();
  }, [isFirst]);

  return (
    <LastStreamingMinHeightContainer
      isFirst={isFirst}
      isLast={isFirst && !hasOneMessage}
      isStreaming={hasRoom}
      isNextComing={isNextComing}
      minStreamingHeight={answerHeight}
      onHeightChange={(turn) => {
        measure({ turn });
        onHeightChange(turn);
      }}
    >
      <View onLayout={({ nativeEvent }) => measure({ answer: nativeEvent.layout.height })}>{children}</View>
      {isFirst && (
        <MessageRecommendationList
          scrollToBottom={scrollToBottom}
          sortOrder={sortOrder}
          onHeightChange={(height) => below.suggestions.set(height)}
        />
      )}
    </LastStreamingMinHeightContainer>
  );
}
