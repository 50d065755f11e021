/*
 * Draws an option's text on a single line that fills the rest of the row. The colour follows the
 * row's combined disabled state from the context, so the text has to be rendered inside an item;
 * `style` is handed on to the text.
 */
import type { ReactNode } from "react";
import type { StyleProp, TextStyle } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { SELECT_SHEET_ITEM_CONFIG } from "./constants";
import { useSelectSheetItemContext } from "./SelectSheetItemContext";

const { fontSize, foreground, disabledForeground } = SELECT_SHEET_ITEM_CONFIG;

export function SelectSheetItemText({
  children,
  style,
}: {
  children?: ReactNode;
  style?: StyleProp<TextStyle>;
}) {
  const { isDisabled } = useSelectSheetItemContext();
  return (
    <Typo
      size={fontSize}
      weight="medium"
      leading="paragraph"
      numberOfLines={1}
      flex={1}
      fontColor={isDisabled ? disabledForeground : foreground}
      style={style}
    >
      {children}
    </Typo>
  );
}
SelectSheetItemText.displayName = "SelectSheet.ItemText";
