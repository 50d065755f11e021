/*
 * Shows a toggle and, while expanded, a row of emoji buttons that scrolls sideways. The emojis
 * come from the party's data context and a press goes through its action context, so the list
 * itself holds nothing but whether it is open. Presses on an emoji and on the toggle are debounced
 * separately.
 */
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import Smile from "lucide-react-native/icons/smile";
import { memo, useState } from "react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import Animated, {
  FadeInLeft,
  FadeOutLeft,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useDebouncedCallback } from "@/components/common/hooks/callbacks";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { usePartyChatAction } from "@/features/partyChat/contexts/PartyChatActionContext";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import type { PartyChatEmoji } from "@/features/partyChat/records";
import { haptic } from "@/platform/haptic";

/** Quick taps on one emoji count once. */
const EMOJI_DEBOUNCE_MS = 150;

const buttonStyles = StyleSheet.create({
  pill: { paddingHorizontal: 8, paddingVertical: 5, borderRadius: 999 },
});

/**
 * onPressItem receives the whole emoji, so the list can give the same handler to every button
 * instead of making a new closure for each.
 */
type Props = { item: PartyChatEmoji; onPressItem: (emoji: PartyChatEmoji) => void };

/**
 * Rendering again is skipped while the emoji and the handler are the same objects, for instance
 * when the list renders for another reason.
 */
const PartyChatEmojiButton = memo(function PartyChatEmojiButton({ item, onPressItem }: Props) {
  const { colors } = useColors();
  // 1 is the size at rest. Pressing takes it to 0.8 within 80 ms, and letting go springs it back,
  // even if no emoji is sent.
  const scale = useSharedValue(1);
  const scaleStyle = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  const send = useDebouncedCallback(
    () => {
      // Placed with the sending, so that a burst of taps gives a single haptic.
      haptic.selection();
      onPressItem(item);
    },
    [],
    EMOJI_DEBOUNCE_MS,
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
      <Animated.View style={[buttonStyles.pill, { backgroundColor: colors.secondary }, scaleStyle]}>
        <Image uri={item.imageUrl} width={18} height={18} />
      </Animated.View>
    </Pressable>
  );
});

/**
 * Shorter than the emojis' delay, and applied to the toggle alone.
 */
const TOGGLE_DEBOUNCE_MS = 100;

/**
 * The margin and the padding add up: fully scrolled, the last emoji rests 34 + 66 = 100 points
 * from the right edge of the row. Change them together with the place and width of the button that
 * overlaps the row. The toggle's radius is half its side, which makes it a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", height: 28, paddingLeft: 20 },
  toggle: { width: 28, height: 28, alignItems: "center", justifyContent: "center", borderRadius: 14 },
  // The list ends below the start and skip button.
  list: { flex: 1, marginRight: 34 },
  // The last emoji can be scrolled out from under that button.
  emojis: { gap: 4, paddingLeft: 4, paddingRight: 66 },
});

/** Emojis to send to the other members, free of charge. */
export function PartyChatEmojiList() {
  const { colors } = useColors();
  const { emojis } = usePartyChatDataState();
  const { onPressEmoji } = usePartyChatAction();
  // The list starts open. Collapsing unmounts it after the exit animation, so opening it again
  // starts from the first emoji.
  const [expanded, setExpanded] = useState(true);
  const toggle = useDebouncedCallback(() => setExpanded(!expanded), [], TOGGLE_DEBOUNCE_MS);
  // keyboardShouldPersistTaps lets an emoji be pressed while the keyboard is open, without the
  // first tap being spent on closing it.
  return (
    <View style={styles.row}>
      <ThemedIcon.Pressable
        role="button"
        accessibilityLabel="이모티콘"
        aria-expanded={expanded}
        hitSlop={8}
        width={18}
        color="lineGray1"
        onPress={toggle}
        style={[styles.toggle, expanded && { backgroundColor: colors.secondary }]}
      >
        {expanded ? <ChevronLeft /> : <Smile />}
      </ThemedIcon.Pressable>
      {expanded && (
        <Animated.View
          entering={FadeInLeft.duration(200)}
          exiting={FadeOutLeft.duration(150)}
          style={styles.list}
        >
          <FlatList
            horizontal
            data={emojis}
            keyExtractor={({ _id }) => _id}
            renderItem={({ item }) => <PartyChatEmojiButton item={item} onPressItem={onPressEmoji} />}
            showsHorizontalScrollIndicator={false}
            keyboardShouldPersistTaps="always"
            contentContainerStyle={styles.emojis}
          />
        </Animated.View>
      )}
    </View>
  );
}
