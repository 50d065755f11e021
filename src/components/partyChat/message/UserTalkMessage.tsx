/*
 * Sets another member's talk apart from the story with a thin vertical bar to the left of the
 * plain text.
 */
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { UserTalkText } from "./UserTalkText";

/**
 * The bar, 14 high, is centred in a box of 26, which leaves 6 above and below. With flex-start it
 * stays at the top when the text wraps.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start", gap: 8 },
  mark: { width: 6, height: 26, alignItems: "center", justifyContent: "center" },
  bar: { width: 1, height: 14 },
  text: { flexShrink: 1 },
});

/** What another member says beside the story. */
export function UserTalkMessage({ content }: { content: string }) {
  const { colors } = useColors();
  return (
    <View style={styles.row}>
      <View style={styles.mark}>
        <View style={[styles.bar, { backgroundColor: colors.lineGray3 }]} />
      </View>
      <View style={styles.text}>
        <UserTalkText content={content} />
      </View>
    </View>
  );
}
