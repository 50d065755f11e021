import { type ReactNode, useRef, useState } from "react";
import type { StyleProp, View, ViewStyle } from "react-native";
import { AnchorTrigger } from "@/components/common/layers/anchor/AnchorTrigger";
import { measureInFrame } from "@/components/common/layers/anchor/measureInFrame";
import { hasItems } from "./imperative/hasItems";
import { type ContextMenuOptions, showContextMenu } from "./showContextMenu";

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
