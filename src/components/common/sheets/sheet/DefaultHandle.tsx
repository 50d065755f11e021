/*
 * Draws a short centred bar in the theme's border colour, with the caller's styles applied last so
 * that they override the defaults.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";

/**
 * The padding makes the strip 24 high (10 + 4 + 10), well beyond the visible bar.
 */
const styles = StyleSheet.create({
  strip: { paddingVertical: 10, alignItems: "center" },
  bar: { width: 30, height: 4, borderRadius: 4 },
});

type Props = { style?: StyleProp<ViewStyle>; indicatorStyle?: StyleProp<ViewStyle> };

export function DefaultHandle({ style, indicatorStyle }: Props) {
  const { colors } = useColors();
  return (
    <View style={[styles.strip, style]}>
      <View style={[styles.bar, { backgroundColor: colors.border }, indicatorStyle]} />
    </View>
  );
}
