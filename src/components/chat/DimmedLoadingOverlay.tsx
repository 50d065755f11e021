import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useColors } from "@/components/common/design/hooks/useColors";
import { layout } from "@/components/common/layouts/layout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { PebbitLoadingIndicator } from "@/components/common/popups/PebbitLoadingIndicator";

/** A room that opens sooner is better read at once than veiled for a moment. */
const PATIENCE_MS = 800;
const FADE_MS = 300;

const styles = StyleSheet.create({
  cover: { zIndex: 100 },
  way: { position: "absolute", left: 0, right: 0 },
  dim: { opacity: 0.7, alignItems: "center", justifyContent: "center" },
});

/** Takes every touch on a chat room while it loads. Where that takes long while it opens, there is a way back. */
export function DimmedLoadingOverlay({ isVisible }: { isVisible: boolean }) {
  const { colors } = useColors();
  const { top } = useSafeAreaInsets();
  const [isThere, setIsThere] = useState(isVisible);
  const [isOpening, setIsOpening] = useState(true);
  const [isSlow, setIsSlow] = useState(false);
  const opacity = useSharedValue(0);
  if (isVisible && !isThere) setIsThere(true);
  if (!isVisible && isOpening) setIsOpening(false);

  // A veil that is still rising leaves from where it stands.
  useEffect(() => {
    if (isVisible) {
      opacity.set(withDelay(PATIENCE_MS, withTiming(1, { duration: FADE_MS })));
      return;
    }
    opacity.set(withTiming(0, { duration: FADE_MS }));
    const timer = setTimeout(setIsThere, FADE_MS, false);
    return () => clearTimeout(timer);
  }, [isVisible, opacity]);
  useEffect(() => {
    const timer = setTimeout(setIsSlow, PATIENCE_MS, true);
    return () => clearTimeout(timer);
  }, []);
  const veil = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  if (!isThere) return null;
  return (
    <View pointerEvents={isVisible ? "auto" : "none"} style={[layout.absoluteFill, styles.cover]}>
      <Animated.View style={[layout.absoluteFill, veil]}>
        <View style={[layout.absoluteFill, styles.dim, { backgroundColor: colors.dimmed50 }]}>
          <PebbitLoadingIndicator />
        </View>
      </Animated.View>
      {isOpening && isSlow && (
        <View style={[styles.way, { top }]}>
          <TopNavigation back />
        </View>
      )}
    </View>
  );
}
