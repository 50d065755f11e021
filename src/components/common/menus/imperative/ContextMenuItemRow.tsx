/*
 * Renders one row of the imperative menu, styled from the shared row settings. The parent's
 * `onPress` decides what a press does, so the item's own `onPress` isn't called here.
 */
import { StyleSheet } from "react-native";
import { CONTEXT_MENU_ROW_CONFIG } from "@/components/common/design/contextMenu/constants";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import type { ContextMenuItem } from "./records";

const { disabledOpacity, hoverBackground, minHeight, paddingHorizontal, paddingVertical } =
  CONTEXT_MENU_ROW_CONFIG;
const styles = StyleSheet.create({
  row: { justifyContent: "center", minHeight, paddingHorizontal, paddingVertical },
  disabled: { opacity: disabledOpacity },
});

type Props = { item: ContextMenuItem; onPress: () => void };

/**
 * Only string labels are wrapped in text and coloured by `destructive`; an element must bring its
 * own colours. Fading and the pressed background belong to the row and so apply to both kinds.
 */
export function ContextMenuItemRow({ item: { label, destructive, disabled }, onPress }: Props) {
  const { colors } = useColors();
  return (
    <Pressable
      role="menuitem"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        disabled && styles.disabled,
        pressed && { backgroundColor: colors[hoverBackground] },
      ]}
    >
      {typeof label === "string" ? (
        <Typo size="sm" fontColor={destructive ? "destructive" : "primary"}>
          {label}
        </Typo>
      ) : (
        label
      )}
    </Pressable>
  );
}
