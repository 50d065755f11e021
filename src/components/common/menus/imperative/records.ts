import type { ReactNode, RefObject } from "react";
import type { View } from "react-native";
import type { Align, Side } from "@/components/common/layers/anchor/placement";
import type { Insets, Rect } from "@/components/common/layers/anchor/records";

/** In the app's window. */
export type AnchorRect = Rect;
export type MenuInsets = Insets;

export type ContextMenuItem = {
  key: string;
  /** An element is drawn as it is. */
  label: ReactNode;
  onPress: () => void;
  destructive?: boolean;
  disabled?: boolean;
};

export type ContextMenuOptions = {
  /** Groups; a line stands between them. */
  items: ContextMenuItem[][];
  anchorRect?: AnchorRect;
  /** Measured when there is no `anchorRect`. */
  anchorRef?: RefObject<View | null>;
  side?: Side;
  align?: Align | (string & {});
  sideOffset?: number;
  alignOffset?: number;
  screenInsets?: Partial<MenuInsets>;
  minWidth?: number;
  /** Runs once when the menu goes, whatever closed it. */
  onClose?: () => void;
};
