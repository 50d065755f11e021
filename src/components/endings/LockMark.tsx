import Lock from "lucide-react-native/icons/lock";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

/** Six of ten parts, as the last byte of a colour. */
const VEIL = "99";
const SIDE = 40;

const styles = StyleSheet.create({
  mark: { width: SIDE, height: SIDE, borderRadius: SIDE / 2, alignItems: "center", justifyContent: "center" },
});

/** Lies on endings that aren't reached yet. */
export function LockMark() {
  const { colors } = useColors();
  return (
    <View style={[styles.mark, { backgroundColor: colors.dimmed50 + VEIL }]}>
      <ThemedIcon color="whiteAllMode" width={20}>
        <Lock />
      </ThemedIcon>
    </View>
  );
}
