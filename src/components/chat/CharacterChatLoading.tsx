/*
 * Shows a small loading animation that matches the light or dark theme, labelled for screen
 * readers.
 */
import { Image, type ImageStyle } from "expo-image";
import type { StyleProp } from "react-native";
import dark from "@/assets/images/common/loading_dark.webp";
import light from "@/assets/images/common/loading_light.webp";
import { useColors } from "@/components/common/design/hooks/useColors";

/**
 * Height follows from the ratio: 30 / 1.25 = 24. The caller's style comes later in the array, so
 * it can override either value.
 */
const base = { width: 30, aspectRatio: 1.25 };

/** Stands for text that is still being written. */
export function CharacterChatLoading({ style }: { style?: StyleProp<ImageStyle> }) {
  const { isDark } = useColors();
  return <Image source={isDark ? dark : light} accessibilityLabel="불러오는 중" style={[base, style]} />;
}
