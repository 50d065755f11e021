import Crown from "lucide-react-native/icons/crown";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";

const styles = StyleSheet.create({
  place: { position: "absolute", left: -2, transform: [{ rotate: "-20deg" }] },
});

/** The crown over a host's picture. */
export function ManagerMark({ size }: { size: number }) {
  const { colors } = useColors();
  return (
    <View role="img" aria-label="방장" style={[styles.place, { top: -size / 3 }]}>
      <Crown size={size} color={colors.brand} fill={colors.brand} />
    </View>
  );
}
