/*
 * Draws a strip 35 points high in the card colour, with rounded top corners and a faint bar in its
 * centre, and shares the strip's style for use elsewhere.
 */
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";

const styles = StyleSheet.create({
  handleContainer: {
    height: 35,
    alignItems: "center",
    justifyContent: "center",
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
  },
  bar: { width: 38, height: 3, borderRadius: 100, opacity: 0.2 },
});

export const { handleContainer } = styles;

export function Handle() {
  const { colors } = useColors();
  return (
    <View style={[handleContainer, { backgroundColor: colors.card }]}>
      <View style={[styles.bar, { backgroundColor: colors.primary }]} />
    </View>
  );
}
