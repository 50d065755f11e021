/*
 * Draws a round lock badge, and an overlay that puts it in the centre of the area it covers.
 */
import Lock from "lucide-react-native/icons/lock";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { layout } from "@/components/common/layouts/layout";
import { getColorWithOpacity } from "@/components/common/visuals/LinearGradient";

/**
 * Half of the side as the radius gives a circle.
 */
const lockBadgeStyles = StyleSheet.create({
  circle: { width: 40, height: 40, borderRadius: 20, alignItems: "center", justifyContent: "center" },
});

export function LockBadge() {
  const { colors } = useColors();
  // The opacity is part of the background colour and isn't set on the view, where it would fade
  // the icon as well.
  return (
    <View style={[lockBadgeStyles.circle, { backgroundColor: getColorWithOpacity(colors.dimmed50, 0.6) }]}>
      <ThemedIcon color="whiteAllMode" width={20}>
        <Lock />
      </ThemedIcon>
    </View>
  );
}

/**
 * Without `pointerEvents: "none"` the overlay would catch the touches meant for what lies under
 * it.
 */
const styles = StyleSheet.create({
  cover: { alignItems: "center", justifyContent: "center", pointerEvents: "none" },
});

/** Covers an image that isn't collected yet. */
export const OverlayWithLockIcon = () => (
  <View style={[layout.absoluteFill, styles.cover]}>
    <LockBadge />
  </View>
);
