/*
 * Shows a round button while the reader is far from the end of the chat. The distance is worked
 * out from shared values on the UI thread, and React hears of it only when the answer flips, so
 * scrolling itself causes no renders here.
 */
import ArrowDown from "lucide-react-native/icons/arrow-down";
import { useState } from "react";
import { StyleSheet } from "react-native";
import Animated, { FadeIn, FadeOut, useAnimatedReaction } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { FloatingButton } from "@/components/chat/FloatingButtons";
import type { ChatListMetrics } from "@/components/common/chatList/listPosition";

/**
 * Distance to the end in layout units, which must be exceeded. With content 2000 and a view of
 * 600, offset 1300 leaves exactly 100 and hides the button; offset 1299 leaves 101 and shows it.
 */
const FAR = 100;

const styles = StyleSheet.create({ place: { position: "absolute", right: 20, bottom: 12 } });

type Props = { metrics: ChatListMetrics; onPress: () => void };

/** Leads back from older messages. It alone is drawn again when it comes and goes. */
export function ScrollToNewestButton({ metrics: { offset, contentHeight, layoutHeight }, onPress }: Props) {
  const [isFar, setIsFar] = useState(false);
  useAnimatedReaction(
    () => layoutHeight.get() > 0 && contentHeight.get() - layoutHeight.get() - offset.get() > FAR,
    (isNow, wasBefore) => {
      // React state can't be set from a worklet directly, so the change is scheduled on the React
      // Native thread.
      if (isNow !== wasBefore) scheduleOnRN(setIsFar, isNow);
    },
  );
  if (!isFar) return null;
  return (
    <Animated.View entering={FadeIn.duration(150)} exiting={FadeOut.duration(150)} style={styles.place}>
      <FloatingButton label="최신 메시지로" icon={<ArrowDown />} onPress={onPress} />
    </Animated.View>
  );
}
