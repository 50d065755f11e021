import type { ViewStyle } from "react-native";
import type { Point } from "@/components/common/layers/anchor/placement";

export type MenuButtonProps = {
  label: string;
  onOpen: (point: Point) => void;
  /** Lets the content below make space. */
  onShownChange?: (isShown: boolean) => void;
  /** Doesn't appear on hover, for content with text to read. */
  isForKeysOnly?: boolean;
  /** Defaults to the middle of the right edge. */
  style?: ViewStyle;
};

/** Phones open the menu by a long press or a screen reader action. */
export const MenuButton = (_props: MenuButtonProps) => null;
