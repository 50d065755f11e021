/*
 * Creates the panel state once and shares it with everything inside, so trigger and content act on
 * the same popover. It draws nothing of its own.
 */
import type { ReactNode } from "react";
import { useAnchoredPanel } from "@/components/common/layers/anchor/useAnchoredPanel";
import { PopoverContext } from "./PopoverContext";

type Props = {
  /** The open state is then the caller's. */
  open?: boolean;
  onOpenChange?: (isOpen: boolean) => void;
  children?: ReactNode;
};

export function PopoverRoot({ children, ...state }: Props) {
  return <PopoverContext value={useAnchoredPanel(state)}>{children}</PopoverContext>;
}
PopoverRoot.displayName = "Popover.Root";
