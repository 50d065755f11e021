/*
 * Draws a small icon and a number over the bottom right corner of an image tile. The count is
 * shown as given, including 0 and 1.
 */
import Images from "lucide-react-native/icons/images";
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { getColorWithOpacity } from "@/components/common/visuals/getColorWithOpacity";

/**
 * Absolute positioning takes the badge out of the layout, so it has to be a child of the tile it
 * marks and doesn't shift the picture.
 */
const styles = StyleSheet.create({
  badge: { position: "absolute", right: 8, bottom: 8, borderRadius: 6, overflow: "hidden" },
});

/** How many pictures a job has. */
export function CountBadge({ count }: { count: number }) {
  // Only the background is set per render, because its colour comes from the theme; the rest of
  // the style is static.
  const { colors } = useColors();
  return (
    <HStack
      alignItems="center"
      gap={4}
      pv={6}
      ph={8}
      style={[styles.badge, { backgroundColor: getColorWithOpacity(colors.dimmed50, 0.6) }]}
    >
      <ThemedIcon color="whiteAllMode" width={12}>
        <Images />
      </ThemedIcon>
      <Typo size="sm" leading="none" weight="medium" fontColor="whiteAllMode">
        {count}
      </Typo>
    </HStack>
  );
}
