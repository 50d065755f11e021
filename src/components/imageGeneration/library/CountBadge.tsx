import Images from "lucide-react-native/icons/images";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { layout } from "@/components/common/layouts/layout";

const styles = StyleSheet.create({
  badge: { position: "absolute", right: 8, bottom: 8, borderRadius: 6, overflow: "hidden" },
  veil: { opacity: 0.6 },
});

/** How many pictures a job has. */
export function CountBadge({ count }: { count: number }) {
  const { colors } = useColors();
  return (
    <HStack alignItems="center" gap={4} pv={6} ph={8} style={styles.badge}>
      <View style={[layout.absoluteFill, styles.veil, { backgroundColor: colors.dimmed50 }]} />
      <ThemedIcon color="whiteAllMode" width={12}>
        <Images />
      </ThemedIcon>
      <Typo size="sm" leading="none" weight="medium" fontColor="whiteAllMode">
        {count}
      </Typo>
    </HStack>
  );
}
