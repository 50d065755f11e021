import Lock from "lucide-react-native/icons/lock";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

/** 60% as the alpha byte of a colour. */
const OPACITY = "99";
const SIZE = 40;

const styles = StyleSheet.create({
  mark: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, alignItems: "center", justifyContent: "center" },
});

/** The lock on endings that aren't collected yet. */
export function LockMark() {
  const { colors } = useColors();
  return (
    <View style={[styles.mark, { backgroundColor: colors.dimmed50 + OPACITY }]}>
      <ThemedIcon color="whiteAllMode" width={20}>
        <Lock />
      </ThemedIcon>
    </View>
  );
}
