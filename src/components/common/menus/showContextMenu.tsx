/*
 * Opens a context menu beside a rectangle and keeps a trigger's open state in step with it.
 * ContextMenuTrigger measures its own view on a press and hands the rectangle to showContextMenu,
 * which passes it to the shared popup. The close callback travels the same way and sets the
 * trigger back to closed.
 */
import { once } from "es-toolkit/function/once";
import { type ReactNode, useRef, useState } from "react";
import type { StyleProp, View, ViewStyle } from "react-native";
import { AnchorTrigger } from "@/components/common/layers/anchor/AnchorTrigger";
import { measureInFrame } from "@/components/common/layers/anchor/useAnchoredPanel";
import { createPopup } from "@/components/common/popups/core/createPopup";
import {
  type AnchorRect,
  type ContextMenuItem,
  type ContextMenuOptions,
  ImperativeContextMenuView,
} from "./ImperativeContextMenuView";

const hasItems = (items: ContextMenuItem[][]) => items.some((group) => group.length > 0);

/** A new menu replaces the open one. */
const menuPopup = createPopup(ImperativeContextMenuView, { keepsKeyboard: true });

export type {
  AnchorRect,
  ContextMenuItem,
  ContextMenuOptions,
  MenuInsets,
} from "./ImperativeContextMenuView";

/** Opens a menu beside a view. Does nothing without rows or for an invisible view. */
function showContextMenu({ anchorRect, anchorRef, ...menu }: ContextMenuOptions) {
  if (!hasItems(menu.items)) return;
  // Handed to the view and also chained to the promise of show; once lets the caller hear of the
  // closing a single time.
  const onClose = once(() => menu.onClose?.());
  const showWithAnchor = (anchor: AnchorRect) => {
    void menuPopup.show({ ...menu, anchor, onClose }).then(onClose);
  };
  if (anchorRect) return showWithAnchor(anchorRect);
  if (!anchorRef?.current) return;
  measureInFrame(anchorRef.current, (rect) => {
    if (rect.width > 0 && rect.height > 0) showWithAnchor(rect);
  });
}

export const hideContextMenu = () => menuPopup.hide();

type Props = {
  menu: Omit<ContextMenuOptions, "anchorRect" | "anchorRef" | "onClose">;
  children?: ReactNode;
  disabled?: boolean;
  /** Called on touch start, so that a chat's input can keep its keyboard open. */
  onPressIn?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Opens a menu when the child is pressed. */
export function ContextMenuTrigger({ menu, ...props }: Props) {
  const view = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);

  function handleOpen() {
    // Rows are checked before setOpen, since showContextMenu returns without calling onClose when
    // there are none, and isOpen would stay true.
    if (isOpen || !view.current || !hasItems(menu.items)) return;
    setOpen(true);
    const onClose = () => setOpen(false);
    measureInFrame(view.current, (anchorRect) => {
      // A view measured as 0 by 40 opens no menu, so the state set before measuring has to be
      // reset here.
      if (anchorRect.width > 0 && anchorRect.height > 0) showContextMenu({ ...menu, anchorRect, onClose });
      else onClose();
    });
  }
  return <AnchorTrigger {...props} ref={view} opens="menu" isOpen={isOpen} onOpen={handleOpen} />;
}
ContextMenuTrigger.displayName = "ContextMenuTrigger";
