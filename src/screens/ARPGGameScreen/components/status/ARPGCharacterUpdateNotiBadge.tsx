/*
 * Draws a small dot in the top right corner of its container, bouncing in when it becomes visible.
 */
import { StyleSheet } from "react-native";
import Animated, { BounceIn } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";

const styles = StyleSheet.create({
  dot: { position: "absolute", top: 0, right: 0, width: 8, height: 8, borderRadius: 4 },
});

export function ARPGCharacterUpdateNotiBadge({ isVisible }: { isVisible: boolean }) {
  const { colors } = useColors();
  // The early return follows the hook because hooks must run on every render.
  if (!isVisible) return null;
  return <Animated.View entering={BounceIn} style={[styles.dot, { backgroundColor: colors.brandStroke }]} />;
}
