/*
 * Draws one emoji as a pill that shrinks while pressed and sends the emoji on a press. The press
 * animation and the sending are separate: each touch moves the scale, but only the debounced
 * callback reaches onPressItem.
 */
import { memo } from "react";
import { Pressable, StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useDebouncedCallback } from "@/components/common/hooks/callbacks";
import { Image } from "@/components/common/images/Image";
import type { PartyChatEmoji } from "@/features/partyChat/records";
import { haptic } from "@/platform/haptic";

/** A burst of taps is one emoji. */
const BURST_MS = 150;

const styles = StyleSheet.create({
  pill: { paddingHorizontal: 8, paddingVertical: 5, borderRadius: 999 },
});

type Props = { item: PartyChatEmoji; onPressItem: (emoji: PartyChatEmoji) => void };

/**
 * memo skips a render only while item and onPressItem keep their identity, so a parent should pass
 * a stable handler.
 */
export const PartyChatEmojiButton = memo(function PartyChatEmojiButton({ item, onPressItem }: Props) {
  const { colors } = useColors();
  // A shared value changes the scale without rendering the component again.
  const scale = useSharedValue(1);
  const look = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  const send = useDebouncedCallback(
    () => {
      // The haptic sits inside the debounced callback, so it is felt once per emoji sent and not
      // on every tap.
      haptic.selection();
      onPressItem(item);
    },
    [],
    BURST_MS,
  );
  return (
    <Pressable
      role="button"
      aria-label={`${item.name} 이모티콘 보내기`}
      hitSlop={{ top: 8, bottom: 8, left: 2, right: 2 }}
      onPressIn={() => scale.set(withTiming(0.8, { duration: 80 }))}
      onPressOut={() => scale.set(withSpring(1, { damping: 10, stiffness: 300 }))}
      onPress={send}
    >
      <Animated.View style={[styles.pill, { backgroundColor: colors.secondary }, look]}>
        <Image uri={item.imageUrl} width={18} height={18} />
      </Animated.View>
    </Pressable>
  );
});
