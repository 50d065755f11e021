/*
 * Draws the "/" chip that toggles the shortcut panel. The caller owns the open state and passes it
 * as `isActive`, which sets `aria-expanded` and lays a highlight over the chip.
 */
import { StyleSheet, View } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";

type Props = { isActive: boolean; disabled?: boolean; onPress: () => void; onPressIn?: () => void };

/**
 * The highlight is drawn after the chip and covers it, so without `pointerEvents: "none"` it would
 * catch the presses meant to close the panel.
 */
const styles = StyleSheet.create({
  highlight: {
    position: "absolute",
    top: 0,
    left: 0,
    width: 28,
    height: 28,
    borderRadius: 14,
    pointerEvents: "none",
  },
});

export function ShortcutPanelTriggerButton({ isActive, disabled = false, onPress, onPressIn }: Props) {
  const { colors } = useColors();
  return (
    <View>
      <Chip
        size="small"
        variant="outline"
        state={disabled ? "disabled" : "default"}
        accessibilityLabel="단축어"
        aria-expanded={isActive}
        leftElement={
          <Typo size="sm" weight="semibold" leading="none" fontColor={disabled ? "lineGray3" : "lineGray1"}>
            /
          </Typo>
        }
        onPress={onPress}
        onPressIn={onPressIn}
      />
      {isActive && <View style={[styles.highlight, { backgroundColor: colors.hover }]} />}
    </View>
  );
}
