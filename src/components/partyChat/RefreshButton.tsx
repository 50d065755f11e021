/*
 * Draws a round button that calls onPress and turns its icon once for each accepted press. Refs
 * hold the time of the last accepted press and the number of turns, as neither needs a render, and
 * a shared value carries the angle to the animated style.
 */
import RefreshCw from "lucide-react-native/icons/refresh-cw";
import { useRef } from "react";
import { StyleSheet } from "react-native";
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

type Props = { onPress: () => unknown; size?: number; iconSize?: number; iconColor?: ColorToken };

/**
 * Both the length of a turn and the shortest time between accepted presses, so a turn has time to
 * finish before the next begins.
 */
const ROTATION_MS = 1000;

const styles = StyleSheet.create({
  button: { borderWidth: 1, alignItems: "center", justifyContent: "center" },
});

/** Reloads a list of parties, at most once per second. */
export function RefreshButton({ onPress, size = 34, iconSize = 18, iconColor = "lineGray2" }: Props) {
  const { colors } = useColors();
  const pressedAt = useRef(0);
  // Grows with each accepted press, giving targets of 360, 720 and so on. A fixed target of 360
  // would move the icon only once.
  const turns = useRef(0);
  const angle = useSharedValue(0);
  const spin = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.value}deg` }] }));

  function refresh() {
    const now = Date.now();
    // After a press at 10,000 ms, one at 10,999 is ignored and one at 11,000 is accepted. Ignored
    // presses don't extend the wait.
    if (now - pressedAt.current < ROTATION_MS) return;
    pressedAt.current = now;
    turns.current += 1;
    angle.value = withTiming(turns.current * 360, {
      duration: ROTATION_MS,
      easing: Easing.out(Easing.cubic),
    });
    // The result isn't awaited, so the turn lasts a second however long the reload takes.
    onPress();
  }

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="파티챗 새로고침"
      hitSlop={10}
      onPress={refresh}
      style={[
        styles.button,
        {
          width: size,
          height: size,
          borderRadius: size / 2,
          borderColor: colors.border,
          backgroundColor: colors.background,
        },
      ]}
    >
      <Animated.View style={spin}>
        <ThemedIcon color={iconColor} width={iconSize}>
          <RefreshCw />
        </ThemedIcon>
      </Animated.View>
    </Pressable>
  );
}
