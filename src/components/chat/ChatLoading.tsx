/*
 * Holds two loading displays for chats: a small themed animation that stands in for text, and an
 * overlay that dims a whole room. Both read the current theme, and neither keeps state of its own.
 */
import { Image, type ImageStyle } from "expo-image";
import { type StyleProp, StyleSheet, View } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";
import dark from "@/assets/images/common/loading_dark.webp";
import light from "@/assets/images/common/loading_light.webp";
import { useColors } from "@/components/common/design/hooks/useColors";
import { layout } from "@/components/common/layouts/layout";
import { PebbitLoadingIndicator } from "@/components/common/lists/ListLoading";

/**
 * A width of 30 at a ratio of 1.25 gives a height of 24. The caller's style comes later in the
 * array and can override both.
 */
const imageSize = { width: 30, aspectRatio: 1.25 };

/** Animated placeholder for text that is being generated. */
export function CharacterChatLoading({ style }: { style?: StyleProp<ImageStyle> }) {
  const { isDark } = useColors();
  return <Image source={isDark ? dark : light} accessibilityLabel="불러오는 중" style={[imageSize, style]} />;
}

const styles = StyleSheet.create({
  cover: { zIndex: 100 },
  dim: { opacity: 0.7, alignItems: "center", justifyContent: "center" },
});

/** Covers a chat room and blocks touches while it loads. */
export function DimmedLoadingOverlay({ isVisible }: { isVisible: boolean }) {
  const { colors } = useColors();
  // Hiding removes the animated view, which starts its fade out. The fades act on the outer view's
  // opacity, so the constant 0.7 sits on the inner one.
  if (!isVisible) return null;
  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} style={[layout.absoluteFill, styles.cover]}>
      <View style={[layout.absoluteFill, styles.dim, { backgroundColor: colors.dimmed50 }]}>
        <PebbitLoadingIndicator />
      </View>
    </Animated.View>
  );
}
