import type { ReactNode, RefObject } from "react";
import type { View } from "react-native";
import type { Align, Side } from "@/components/common/layers/anchor/placement";
import type { Insets, Rect } from "@/components/common/layers/anchor/records";

/** Relative to the app's window. */
export type AnchorRect = Rect;
export type MenuInsets = Insets;

export type ContextMenuItem = {
  key: string;
  /** An element is rendered unchanged. */
  label: ReactNode;
  onPress: () => void;
  destructive?: boolean;
  disabled?: boolean;
};

export type ContextMenuOptions = {
  /** Groups of rows, separated by lines. */
  items: ContextMenuItem[][];
  anchorRect?: AnchorRect;
  /** Measured when `anchorRect` is missing. */
  anchorRef?: RefObject<View | null>;
  side?: Side;
  align?: Align | (string & {});
  sideOffset?: number;
  alignOffset?: number;
  screenInsets?: Partial<MenuInsets>;
  minWidth?: number;
  /** Called once, however the menu closes. */
  onClose?: () => void;
};
