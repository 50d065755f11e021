/*
 * Shows the current level through a window one row high and, when pressed, the whole list. All
 * rows stay mounted; opening only changes the window's height and the vertical shift of the rows
 * within it, both computed from the fixed row size.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { type CSSTransitionProperties } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { LEVEL_GAP, LEVEL_HEIGHT, Level } from "./Level";

type Props = {
  /** From the lowest up. */
  names: string[];
  /**
   * Index into `names`; it must be 0 or more, as it is multiplied into the shift.
   */
  current: number;
};

const STEP = LEVEL_HEIGHT + LEVEL_GAP;
const styles = StyleSheet.create({
  box: { padding: 12, borderRadius: 8, overflow: "hidden" },
  window: { overflow: "hidden" },
  chevron: { position: "absolute", top: 15, right: 12 },
});

/**
 * Height and shift share one duration, so the current level stays within the window while it
 * moves.
 */
const unfold: CSSTransitionProperties = {
  transitionProperty: ["height", "transform"],
  transitionDuration: 300,
};

/** The current level, which unfolds into the whole ladder. */
export function Levels({ names, current }: Props) {
  const { colors } = useColors();
  const [isOpen, setIsOpen] = useState(false);
  // Three names open to 27 * 3 - 4 = 77, without the gap below the last row. Closed, the height is
  // 23, and a `current` of 1 shifts the rows up by 27.
  const height = isOpen ? STEP * names.length - LEVEL_GAP : LEVEL_HEIGHT;
  return (
    <Pressable
      role="button"
      aria-expanded={isOpen}
      onPress={() => setIsOpen(!isOpen)}
      style={[styles.box, { backgroundColor: colors.secondary }]}
    >
      <Animated.View style={[styles.window, unfold, { height }]}>
        <Animated.View style={[unfold, { transform: [{ translateY: isOpen ? 0 : -current * STEP }] }]}>
          {names.map((name, index) => (
            <Level
              key={index}
              name={name}
              isCurrent={index === current}
              isHidden={!isOpen && index !== current}
              isOpen={isOpen}
              isLast={index === names.length - 1}
            />
          ))}
        </Animated.View>
      </Animated.View>
      <View style={[styles.chevron, { transform: [{ rotate: isOpen ? "270deg" : "90deg" }] }]}>
        <ThemedIcon color="lineGray2" width={16}>
          <ChevronRight />
        </ThemedIcon>
      </View>
    </Pressable>
  );
}
