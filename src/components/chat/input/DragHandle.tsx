import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";

const styles = StyleSheet.create({
  resting: { height: 8 },
  strip: { height: 20, paddingTop: 16, alignItems: "center" },
  bar: { width: 40, height: 4, borderRadius: 2 },
});

/** The edge by which the input is pulled up. */
export function DragHandle({ isVisible }: { isVisible: boolean }) {
  const { colors } = useColors();
  if (!isVisible) return <View style={styles.resting} />;
  return (
    <View style={styles.strip}>
      <View style={[styles.bar, { backgroundColor: colors.border }]} />
    </View>
  );
}
