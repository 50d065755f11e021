/*
 * Makes its children the element that opens the menu: the panel's `open`, open state and `trigger`
 * ref go from context to `AnchorTrigger`. The delay is passed on only for `longPress`, 300 unless
 * given; for `press` it is undefined, so `delayLongPress` then has no effect.
 */
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { AnchorTrigger } from "@/components/common/layers/anchor/AnchorTrigger";
import { useContextMenuContext } from "./ContextMenuContext";

type Props = {
  children?: ReactNode;
  triggerType?: "press" | "longPress";
  delayLongPress?: number;
  /** A short tap on a trigger that opens by a long press. */
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function ContextMenuTrigger({
  triggerType = "press",
  delayLongPress = 300,
  onPress,
  ...props
}: Props) {
  const { isOpen, open, trigger } = useContextMenuContext();
  return (
    <AnchorTrigger
      {...props}
      ref={trigger}
      opens="menu"
      isOpen={isOpen}
      onOpen={open}
      longPressDelay={triggerType === "longPress" ? delayLongPress : undefined}
      onTap={onPress}
    />
  );
}
ContextMenuTrigger.displayName = "ContextMenu.Trigger";
