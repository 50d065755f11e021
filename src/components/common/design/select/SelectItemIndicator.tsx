/*
 * Shows whether the surrounding row is selected, by a check mark or the caller's own mark, with an
 * empty spacer of the check's width otherwise.
 */
import Check from "lucide-react-native/icons/check";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { SELECT_MENU_ITEM_CONFIG } from "./constants";
import { useSelectItemContext } from "./SelectItemContext";

const { checkIconSize, checkIconColor } = SELECT_MENU_ITEM_CONFIG;
const styles = StyleSheet.create({ space: { width: checkIconSize } });

/** Marks the chosen row; keeps its place in the others, so that all texts line up. */
export function SelectItemIndicator({ children }: { children?: ReactNode }) {
  const { isSelected } = useSelectItemContext();
  const { colors } = useColors();
  if (!isSelected) return <View style={styles.space} />;
  // Null or undefined children lead to the default check. Other children are rendered at their own
  // size, so a mark of another width than checkIconSize would put the texts out of line.
  return children ?? <Check width={checkIconSize} height={checkIconSize} color={colors[checkIconColor]} />;
}
SelectItemIndicator.displayName = "Select.ItemIndicator";
