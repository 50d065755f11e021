/*
 * Draws one row of the suggestion panel: a pencil button and a bubble that holds either a loading
 * sign or the text as markdown. The row keeps no state and decides nothing about sending or
 * editing; both presses go to the caller. It slides in when it is mounted, so a row that gets a
 * new key from its parent plays the animation again.
 */
import Pencil from "lucide-react-native/icons/pencil";
import { StyleSheet } from "react-native";
import Animated, { FadeInDown } from "react-native-reanimated";
import { CircleButton } from "@/components/characterChat/CircleButton";
import { CharacterChatLoading } from "@/components/chat/CharacterChatLoading";
import { MessageRecommendationMarkdown } from "@/components/chat/suggestions/MessageRecommendationMarkdown";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

/**
 * The row aligns its items to the bottom, which keeps the pencil at the lower edge of a tall
 * bubble, while the bubble stretches itself to the row's height. The minimum height applies only
 * while loading, when there is no text to give the bubble its size.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-end", gap: 8 },
  waiting: { minHeight: 69 },
  bubble: {
    flex: 1,
    alignSelf: "stretch",
    justifyContent: "center",
    paddingHorizontal: 12,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: 20,
    borderBottomEndRadius: 0,
  },
  loading: { alignSelf: "center" },
});

type Props = {
  /** Missing while it is being written. */
  text?: string;
  /**
   * This flag, and not a missing text, chooses the loading sign and disables the bubble. With
   * false and no text the bubble is empty but can be pressed.
   */
  isLoading: boolean;
  onPressBubble: () => void;
  /**
   * Can fire while the row is loading, so the caller must cope with a missing text. The button's
   * label is trimmed because without a text it would begin with a space.
   */
  onPressPencil: () => void;
};

/** A next message: a press sends it, the pencil takes it into the input. */
export function SuggestionItem({ text, isLoading, onPressBubble, onPressPencil }: Props) {
  const { colors } = useColors();
  return (
    <Animated.View entering={FadeInDown} style={[styles.row, isLoading && styles.waiting]}>
      <CircleButton
        accessibilityLabel={`${text ?? ""} 입력창에서 고치기`.trim()}
        bgColor="accent"
        onPress={onPressPencil}
      >
        <ThemedIcon color="lineGray1" width={14}>
          <Pencil />
        </ThemedIcon>
      </CircleButton>
      <Pressable
        role="button"
        pressedEffect
        disabled={isLoading}
        onPress={onPressBubble}
        style={[styles.bubble, { borderColor: colors.border, backgroundColor: colors.popover }]}
      >
        {isLoading ? (
          <CharacterChatLoading style={styles.loading} />
        ) : (
          <MessageRecommendationMarkdown contents={text ?? ""} allowFontScaling />
        )}
      </Pressable>
    </Animated.View>
  );
}
