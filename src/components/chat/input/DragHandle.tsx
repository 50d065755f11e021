import { Platform, StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";

const styles = StyleSheet.create({
  resting: { height: 8 },
  strip: { height: 20, paddingTop: 16, alignItems: "center" },
  bar: { width: 40, height: 4, borderRadius: 2 },
});

/** Browsers hand a touch beside a text field to that field, unless what was touched takes presses itself. */
const TAKES_TOUCHES: object = Platform.OS === "web" ? { onClick() {} } : {};

/** The edge by which the input is pulled up. */
export function DragHandle({ isVisible }: { isVisible: boolean }) {
  const { colors } = useColors();
  if (!isVisible) return <View style={styles.resting} />;
  return (
    <View {...TAKES_TOUCHES} style={styles.strip}>
      <View style={[styles.bar, { backgroundColor: colors.border }]} />
    </View>
  );
}
