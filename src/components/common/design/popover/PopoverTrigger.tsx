/*
 * Opens the popover from its trigger. The ref comes from the shared panel state, which ties the
 * panel to this element, and the caller's props are spread first so they can't replace it.
 */
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { AnchorTrigger } from "@/components/common/layers/anchor/AnchorTrigger";
import { usePopoverContext } from "./PopoverContext";

type Props = { children?: ReactNode; disabled?: boolean; style?: StyleProp<ViewStyle> };

export function PopoverTrigger(props: Props) {
  const { isOpen, open, trigger } = usePopoverContext();
  return <AnchorTrigger {...props} ref={trigger} opens="dialog" isOpen={isOpen} onOpen={open} />;
}
PopoverTrigger.displayName = "Popover.Trigger";
