import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { layout } from "@/components/common/layouts/layout";
import { PebbitLoadingIndicator } from "@/components/common/popups/PebbitLoadingIndicator";

/** What is there sooner, as a room that was open before, doesn't flicker. */
const PATIENCE_MS = 150;

const styles = StyleSheet.create({
  cover: { zIndex: 100 },
  dim: { opacity: 0.7, alignItems: "center", justifyContent: "center" },
});

function Dim() {
  const { colors } = useColors();
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setIsDue, PATIENCE_MS, true);
    return () => clearTimeout(timer);
  }, []);
  if (!isDue) return null;
  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} style={[layout.absoluteFill, styles.cover]}>
      <View style={[layout.absoluteFill, styles.dim, { backgroundColor: colors.dimmed50 }]}>
        <PebbitLoadingIndicator />
      </View>
    </Animated.View>
  );
}

/** Takes every touch on a chat room while it loads. */
export function DimmedLoadingOverlay({ isVisible }: { isVisible: boolean }) {
  if (!isVisible) return null;
  return (
    <>
      <View style={[layout.absoluteFill, styles.cover]} />
      <Dim />
    </>
  );
}
