import { useEffect, useEffectEvent, useRef } from "react";
import { Platform, StyleSheet, View } from "react-native";
import { ChatMessageListSortOrder } from "@/features/chat/enums";
import { MessageRecommendationItem } from "./MessageRecommendationItem";
import { useRecommendations } from "./useRecommendations";

const SCROLL_DELAY_MS = 150;

const styles = StyleSheet.create({
  column: { width: "100%", alignItems: "flex-end", gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
});

/** Out of reach: no touches, no focus, not read out. */
const getReach = (isShown: boolean): object =>
  Platform.OS === "web"
    ? { inert: !isShown }
    : { "aria-hidden": !isShown, pointerEvents: isShown ? "auto" : "none" };

type Props = {
  /** Brings the list's newest end into sight. */
  scrollToBottom?: () => void;
  sortOrder: ChatMessageListSortOrder;
  onHeightChange?: (height: number) => void;
};

/** Up to three next messages that the story suggests. */
export function MessageRecommendationList({ scrollToBottom, sortOrder, onHeightChange }: Props) {
  const { slots, isShown } = useRecommendations();
  const isLaidOut = useRef(false);
  const scroll = useEffectEvent(() => scrollToBottom?.());

  const isComplete = slots.length > 0 && slots.every((text) => text !== undefined);
  useEffect(() => {
    if (!isComplete || !isLaidOut.current || sortOrder !== ChatMessageListSortOrder.DESC) return;
    const timer = setTimeout(scroll, SCROLL_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isComplete, sortOrder]);

  return (
    <View
      {...getReach(isShown)}
      style={slots.length > 0 && styles.column}
      onLayout={({ nativeEvent }) => {
        isLaidOut.current = nativeEvent.layout.height > 0;
        onHeightChange?.(nativeEvent.layout.height);
      }}
    >
      {slots.map((text, index) => (
        <MessageRecommendationItem key={index} recommendation={text} index={index} isShown={isShown} />
      ))}
    </View>
  );
}
