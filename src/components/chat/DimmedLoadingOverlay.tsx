/*
 * Fades a dimmed layer with a loading indicator in over its parent while isVisible is true, and
 * fades it out again when the flag turns false.
 */
import { StyleSheet, View } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { layout } from "@/components/common/layouts/layout";
import { PebbitLoadingIndicator } from "@/components/common/lists/ListLoading";

/**
 * The 0.7 opacity applies to the whole dim layer, so the indicator inside it is drawn fainter
 * along with the background.
 */
const styles = StyleSheet.create({
  cover: { zIndex: 100 },
  dim: { opacity: 0.7, alignItems: "center", justifyContent: "center" },
});

/** Takes every touch on a chat room while it loads. */
export function DimmedLoadingOverlay({ isVisible }: { isVisible: boolean }) {
  const { colors } = useColors();
  if (!isVisible) return null;
  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} style={[layout.absoluteFill, styles.cover]}>
      <View style={[layout.absoluteFill, styles.dim, { backgroundColor: colors.dimmed50 }]}>
        <PebbitLoadingIndicator />
      </View>
    </Animated.View>
  );
}
