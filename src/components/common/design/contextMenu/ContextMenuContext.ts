import { createContext, type RefObject, useContext } from "react";
import type { View } from "react-native";
import type { Rect } from "@/components/common/layers/anchor/records";
import { createContextHook } from "@/lib/createContextHook";

export type ContextMenuState = {
  isOpen: boolean;
  open: () => void;
  /** Resolves on the next frame, when the menu has gone. */
  close: () => Promise<void>;
  /** What the panel is placed against, in the app's window. Without one it stands in the middle. */
  anchorLayout?: Rect;
  isPositionReady: boolean;
  setAnchorLayout: (rect: Rect | undefined) => void;
  setPositionReady: (isReady: boolean) => void;
  trigger: RefObject<View | null>;
};

export const ContextMenuContext = createContext<ContextMenuState | null>(null);

export const useContextMenuContext = createContextHook(
  ContextMenuContext,
  "useContextMenuContext must be used within a ContextMenu.Root component",
);

export const useContextMenuContextSafe = () => useContext(ContextMenuContext);
