import type { ReactNode } from "react";
import type { Point } from "@/components/common/layers/anchor/records";
import { useAnchoredPanel } from "@/components/common/layers/anchor/useAnchoredPanel";
import { ContextMenuContext } from "./ContextMenuContext";

const SETTLE_MS = 50;

export type ContextMenuProviderProps = {
  children?: ReactNode;
  /** The open state is then the caller's. */
  open?: boolean;
  onOpenChange?: (isOpen: boolean) => void;
  /** Opens at this point of the window in place of the trigger. */
  anchorPosition?: Point;
};

export function ContextMenuProvider({ children, anchorPosition, ...state }: ContextMenuProviderProps) {
  const panel = useAnchoredPanel({ ...state, settleMs: SETTLE_MS });
  const atPoint = anchorPosition && {
    anchorLayout: { ...anchorPosition, width: 0, height: 0 },
    isPositionReady: true,
  };
  return <ContextMenuContext value={{ ...panel, ...atPoint }}>{children}</ContextMenuContext>;
}
