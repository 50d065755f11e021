import type { ViewStyle } from "react-native";
import type { Point } from "@/components/common/layers/anchor/records";

export type MenuButtonProps = {
  label: string;
  onOpen: (point: Point) => void;
  /** What stands beneath it can make room. */
  onShownChange?: (isShown: boolean) => void;
  /** Where text is read, a mouse that passes by doesn't bring it up. */
  isForKeysOnly?: boolean;
  /** Its place, when it isn't the middle of the right edge. */
  style?: ViewStyle;
};

/** Phones offer these actions by a long press, and to screen readers as actions of what they concern. */
export const MenuButton = (_props: MenuButtonProps) => null;
