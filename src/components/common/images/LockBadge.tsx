/*
 * Draws a lock icon, 20 wide, in the centre of a round badge that is filled with a colour of the
 * theme.
 */
import Lock from "lucide-react-native/icons/lock";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { getColorWithOpacity } from "@/components/common/visuals/getColorWithOpacity";

/**
 * The radius is half of the side, which turns the square into a circle, so they have to change
 * together.
 */
const styles = StyleSheet.create({
  circle: { width: 40, height: 40, borderRadius: 20, alignItems: "center", justifyContent: "center" },
});

export function LockBadge() {
  const { colors } = useColors();
  return (
    <View style={[styles.circle, { backgroundColor: getColorWithOpacity(colors.dimmed50, 0.6) }]}>
      <ThemedIcon color="whiteAllMode" width={20}>
        <Lock />
      </ThemedIcon>
    </View>
  );
}
