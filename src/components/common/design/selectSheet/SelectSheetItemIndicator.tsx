/*
 * Draws the check mark of a chosen row, or the given `children` in its place. Whether the row is
 * chosen comes from the row's context, so the indicator has to be rendered inside an item.
 */
import Check from "lucide-react-native/icons/check";
import type { ReactNode } from "react";
import { View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { SELECT_SHEET_ITEM_CONFIG } from "./constants";
import { useSelectSheetItemContext } from "./SelectSheetItemContext";

const { checkIconSize, checkIconColor } = SELECT_SHEET_ITEM_CONFIG;

/** Marks the chosen row; keeps its place in the others, so that all texts line up. */
export function SelectSheetItemIndicator({ children }: { children?: ReactNode }) {
  const { isSelected } = useSelectSheetItemContext();
  const { colors } = useColors();
  // Keeps the default mark's width of 20 free; `children` of another width would make the text
  // move on selection.
  if (!isSelected) return <View style={{ width: checkIconSize }} />;
  return children ?? <Check width={checkIconSize} height={checkIconSize} color={colors[checkIconColor]} />;
}
SelectSheetItemIndicator.displayName = "SelectSheet.ItemIndicator";
