import { once } from "es-toolkit/function/once";
import { type ReactNode, useRef, useState } from "react";
import type { StyleProp, View, ViewStyle } from "react-native";
import { AnchorTrigger } from "@/components/common/layers/anchor/AnchorTrigger";
import { measureInFrame } from "@/components/common/layers/anchor/measureInFrame";
import { createPopup } from "@/components/common/popups/core/createPopup";
import { ImperativeContextMenuView } from "./ImperativeContextMenuView";
import type { AnchorRect, ContextMenuItem, ContextMenuOptions } from "./imperative/records";

const hasItems = (items: ContextMenuItem[][]) => items.some((group) => group.length > 0);

/** One at a time: a new menu takes the place of the old one. */
const menuPopup = createPopup(ImperativeContextMenuView, { keepsKeyboard: true });

export type { AnchorRect, ContextMenuItem, ContextMenuOptions, MenuInsets } from "./imperative/records";

/** Opens a menu beside a view, from anywhere. Without rows, or beside a view that can't be seen, none opens. */
function showContextMenu({ anchorRect, anchorRef, ...menu }: ContextMenuOptions) {
  if (!hasItems(menu.items)) return;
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
  /** When the touch begins, so that a chat's input can take the focus back and its keyboard stays. */
  onPressIn?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A tap on the child opens its menu beside it. */
export function ContextMenuTrigger({ menu, ...props }: Props) {
  const view = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);

  function handleOpen() {
    if (isOpen || !view.current || !hasItems(menu.items)) return;
    setOpen(true);
    const onClose = () => setOpen(false);
    measureInFrame(view.current, (anchorRect) => {
      if (anchorRect.width > 0 && anchorRect.height > 0) showContextMenu({ ...menu, anchorRect, onClose });
      else onClose();
    });
  }
  return <AnchorTrigger {...props} ref={view} opens="menu" isOpen={isOpen} onOpen={handleOpen} />;
}
ContextMenuTrigger.displayName = "ContextMenuTrigger";
