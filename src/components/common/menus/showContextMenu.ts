import { once } from "es-toolkit/function/once";
import { measureInFrame } from "@/components/common/layers/anchor/measureInFrame";
import { hasItems } from "./imperative/hasItems";
import { menuPopup } from "./imperative/menuPopup";
import type { AnchorRect, ContextMenuOptions } from "./imperative/records";

export type { AnchorRect, ContextMenuItem, ContextMenuOptions, MenuInsets } from "./imperative/records";

/** Opens a menu beside a view, from anywhere. Without rows, or beside a view that can't be seen, none opens. */
export function showContextMenu({ anchorRect, anchorRef, ...menu }: ContextMenuOptions) {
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
