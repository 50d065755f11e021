/*
 * Lays a dimmed, centred loading indicator over its parent's whole area, fading in and out as
 * visibility changes.
 */
import { StyleSheet } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { PebbitLoadingIndicator } from "@/components/common/popups/PebbitLoadingIndicator";

const styles = StyleSheet.create({
  cover: {
    position: "absolute",
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 100,
    opacity: 0.7,
    alignItems: "center",
    justifyContent: "center",
  },
});

/** Takes every touch on a chat room while it loads. */
export function DimmedLoadingOverlay({ isVisible }: { isVisible: boolean }) {
  const { colors } = useColors();
  // Returning null unmounts the animated view, which is what triggers its exit fade. The colour
  // hook has to stay above this return so that hooks run in the same order.
  if (!isVisible) return null;
  return (
    <Animated.View
      entering={FadeIn}
      exiting={FadeOut}
      style={[styles.cover, { backgroundColor: colors.dimmed50 }]}
    >
      <PebbitLoadingIndicator />
    </Animated.View>
  );
}
