/*
 * Gives a row's icon the configured size and a colour that follows the row's disabled state, read
 * from the item context.
 */
import { Children, cloneElement, type ReactElement } from "react";
import { useColors } from "@/components/common/design/hooks/useColors";
import { SELECT_MENU_ITEM_CONFIG } from "./constants";
import { useSelectItemContext } from "./SelectItemContext";

const { iconSize, foreground, disabledForeground } = SELECT_MENU_ITEM_CONFIG;

type IconElement = ReactElement<{ width?: number; height?: number; color?: string }>;

export function SelectItemIcon({ children }: { children: IconElement }) {
  const { isDisabled } = useSelectItemContext();
  const { colors } = useColors();
  const color = colors[isDisabled ? disabledForeground : foreground];
  // Overrides size and colour already set on the child. Children.only throws unless there is
  // exactly one element, so two icons need a wrapper.
  return cloneElement(Children.only(children), { width: iconSize, height: iconSize, color });
}
SelectItemIcon.displayName = "Select.ItemIcon";
