/*
 * Renders the suggestion slots and scrolls the chat once all of them have their text. Slots are
 * keyed by position, so an item stays mounted when its text replaces the placeholder.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { StyleSheet } from "react-native";
import { ReadyRoomOnly } from "@/components/storyChat/ReadyRoomOnly";
import { ChatMessageListSortOrder } from "@/features/chat/records";
import { MessageRecommendationItem } from "./MessageRecommendationItem";
import { useRecommendations } from "./useRecommendations";

const SCROLL_DELAY_MS = 150;

const styles = StyleSheet.create({
  column: { width: "100%", alignItems: "flex-end", gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
});

type Props = {
  /** Brings the list's newest end into view. */
  scrollToBottom?: () => void;
  sortOrder: ChatMessageListSortOrder;
};

/** Up to three next messages that the story suggests. */
export function MessageRecommendationList({ scrollToBottom, sortOrder }: Props) {
  const slots = useRecommendations();
  const isLaidOut = useRef(false);
  const scroll = useEffectEvent(() => scrollToBottom?.());

  // The length check is needed because every() is true for an empty list.
  const isComplete = slots.length > 0 && slots.every((text) => text !== undefined);
  useEffect(() => {
    // The layout flag is a ref, so it is only read when completeness or order changes. A list that
    // had no height by then isn't scrolled to.
    if (!isComplete || !isLaidOut.current || sortOrder !== ChatMessageListSortOrder.DESC) return;
    const timer = setTimeout(scroll, SCROLL_DELAY_MS);
    // Drops a pending scroll if the slots become incomplete or the list goes away first.
    return () => clearTimeout(timer);
  }, [isComplete, sortOrder]);

  return (
    <ReadyRoomOnly
      style={slots.length > 0 && styles.column}
      onLayout={({ nativeEvent }) => {
        isLaidOut.current = nativeEvent.layout.height > 0;
      }}
    >
      {slots.map((text, index) => (
        <MessageRecommendationItem key={index} recommendation={text} index={index} />
      ))}
    </ReadyRoomOnly>
  );
}
