/*
 * Pressable list row that lays out its children horizontally and ends with a chevron.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import type { ReactNode } from "react";
import { Pressable, StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

/**
 * The border has a width here but gets its colour at render, since that depends on the theme.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
  },
});

/**
 * Children share the row with the chevron, so long text needs flexShrink to leave room for it, and
 * a View with flex 1 pushes what follows to the right.
 */
export function LoggerRow({ children, onPress }: { children: ReactNode; onPress: () => void }) {
  const { colors } = useColors();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.row, { borderBottomColor: colors.border }]}
    >
      {children}
      <ThemedIcon width={10} color="lineGray2">
        <ChevronRight />
      </ThemedIcon>
    </Pressable>
  );
}
