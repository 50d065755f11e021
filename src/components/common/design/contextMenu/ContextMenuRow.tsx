/*
 * Draws one pressable row of a menu. The panel's `close` comes from context, so a row has to sit
 * below the menu's provider. The remaining view props go to the inner `View`, not to the
 * pressable, so a caller's `style` changes the padded content and leaves the 40 minimum height
 * alone.
 */
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { View, type ViewProps } from "@/components/common/design/View";
import { useContextMenuContext } from "./ContextMenuContext";
import { CONTEXT_MENU_ROW_CONFIG } from "./constants";

const { disabledOpacity, gap, hoverBackground, minHeight, paddingHorizontal, paddingVertical } =
  CONTEXT_MENU_ROW_CONFIG;
const styles = StyleSheet.create({
  row: { minHeight, justifyContent: "center" },
  disabled: { opacity: disabledOpacity },
});

type Props = ViewProps & {
  onPress?: () => void;
  disabled?: boolean;
  /** The menu closes first; then the action runs. */
  closeOnPress?: boolean;
};

export function ContextMenuRow({ onPress, disabled = false, closeOnPress = true, ...props }: Props) {
  const { close } = useContextMenuContext();
  const { colors } = useColors();

  async function press() {
    // A rejected `close` keeps the action from running. With `closeOnPress` false the action runs
    // at once and the row leaves the menu open.
    if (closeOnPress) await close();
    onPress?.();
  }

  return (
    <Pressable
      role="menuitem"
      disabled={disabled}
      onPress={press}
      style={({ pressed }) => [
        styles.row,
        disabled && styles.disabled,
        pressed && { backgroundColor: colors[hoverBackground] },
      ]}
    >
      <View row items="center" gap={gap} ph={paddingHorizontal} pv={paddingVertical} {...props} />
    </Pressable>
  );
}
ContextMenuRow.displayName = "ContextMenu.Row";
