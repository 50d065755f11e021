/*
 * Draws the buttons that slide in from one edge as a row is swiped. The panel follows the row's
 * shared `offset` in an animated style, so it moves without a React render. Its width depends on
 * the number of actions.
 */
import { StyleSheet } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { Pressable } from "@/components/common/design/Pressable";
import { type IconComponent, ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";

export type SwipeAction = {
  id: string;
  label: string;
  icon: IconComponent;
  /** Background colour. */
  color: ColorToken;
  disabled?: boolean;
  onPress: () => void;
};

/**
 * Shared by the button style and `getPanelWidth`; the two must agree, or the panel would stop
 * short of or beyond the edge.
 */
const BUTTON_WIDTH = 80;
/**
 * Two actions give 160, and an empty list gives 0.
 */
export const getPanelWidth = (actions: SwipeAction[]) => actions.length * BUTTON_WIDTH;

const styles = StyleSheet.create({
  panel: { position: "absolute", top: 0, bottom: 0, flexDirection: "row" },
  button: { width: BUTTON_WIDTH, alignItems: "center", justifyContent: "center", gap: 4 },
});

type Props = {
  side: "left" | "right";
  actions: SwipeAction[];
  /** Horizontal offset of the row. */
  offset: SharedValue<number>;
  onPress: (action: SwipeAction) => void;
};

/** Action buttons behind a swiped row. */
export function SwipePanel({ side, actions, offset, onPress }: Props) {
  const width = getPanelWidth(actions);
  const slide = useAnimatedStyle(() => {
    // The row moves right to show the left panel and left to show the right one, so the sign is
    // flipped to make the pull positive on either side.
    const pull = side === "left" ? offset.get() : -offset.get();
    // The pull is held between 0 and `width`. With a width of 160, a pull of 50 leaves 110 hidden,
    // 200 leaves 0, and a swipe the other way keeps all 160 hidden.
    const hidden = width - Math.min(width, Math.max(0, pull));
    return { transform: [{ translateX: side === "left" ? -hidden : hidden }] };
  });
  return (
    <Animated.View style={[styles.panel, { [side]: 0 }, slide]}>
      {actions.map((action) => (
        <Pressable
          key={action.id}
          role="button"
          bg={action.color}
          disabled={action.disabled}
          pressedEffect
          style={styles.button}
          onPress={() => onPress(action)}
        >
          <ThemedIcon icon={action.icon} size={20} color="whiteAllMode" />
          <Typo size="xs" weight="medium" leading="none" fontColor="whiteAllMode">
            {action.label}
          </Typo>
        </Pressable>
      ))}
    </Animated.View>
  );
}
