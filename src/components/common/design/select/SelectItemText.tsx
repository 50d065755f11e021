/*
 * Renders the label of a menu row on one line, in a colour that follows the disabled state from
 * the item context.
 */
import type { ReactNode } from "react";
import type { StyleProp, TextStyle } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { SELECT_MENU_ITEM_CONFIG } from "./constants";
import { useSelectItemContext } from "./SelectItemContext";

const { fontSize, foreground, disabledForeground } = SELECT_MENU_ITEM_CONFIG;

/**
 * The children are the text shown; the label in the row's option isn't used as a fallback, so a
 * row without children here stays blank.
 */
export function SelectItemText({ children, style }: { children?: ReactNode; style?: StyleProp<TextStyle> }) {
  const { isDisabled } = useSelectItemContext();
  return (
    <Typo
      size={fontSize}
      numberOfLines={1}
      flex={1}
      fontColor={isDisabled ? disabledForeground : foreground}
      style={style}
    >
      {children}
    </Typo>
  );
}
SelectItemText.displayName = "Select.ItemText";
