/*
 * Draws a pressable bar of fixed height with a line along its top, and passes each press to the
 * caller.
 */
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";

const styles = StyleSheet.create({
  bar: { alignItems: "center", justifyContent: "center", height: 40, borderTopWidth: 1 },
});

export function ShortcutPanelHubFooter({ onPress }: { onPress: () => void }) {
  // The border colour is known only during render, so it is merged over the static bar style
  // below.
  const { colors } = useColors();
  return (
    <Pressable
      accessibilityRole="button"
      pressedEffect
      onPress={onPress}
      style={[styles.bar, { borderColor: colors.border }]}
    >
      <Typo size="sm" weight="medium" leading="none">
        더 많은 단축어 보기 →
      </Typo>
    </Pressable>
  );
}
