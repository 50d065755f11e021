import { type ReactNode, useEffect, useRef, useState } from "react";
import type { View } from "react-native";
import { measureInFrame } from "@/components/common/layers/anchor/measureInFrame";
import type { Point, Rect } from "@/components/common/layers/anchor/records";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { ContextMenuContext } from "./ContextMenuContext";

/** Lets a closing keyboard or a scrolling list come to rest before the trigger is measured. */
const SETTLE_MS = 50;

export type ContextMenuProviderProps = {
  children?: ReactNode;
  /** The open state is then the caller's. */
  open?: boolean;
  onOpenChange?: (isOpen: boolean) => void;
  /** Opens at this point of the window in place of the trigger. */
  anchorPosition?: Point;
};

export function ContextMenuProvider({
  children,
  open,
  onOpenChange,
  anchorPosition,
}: ContextMenuProviderProps) {
  const [isOwnOpen, setOwnOpen] = useState(false);
  const [anchor, setAnchorLayout] = useState<Rect>();
  const [isMeasured, setPositionReady] = useState(false);
  const trigger = useRef<View>(null);
  const { width, height } = useWindowFrame();
  const isOpen = open ?? isOwnOpen;
  const change = onOpenChange ?? setOwnOpen;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a turned phone moves the trigger too
  useEffect(() => {
    if (!isOpen) return;
    const settle = (rect?: Rect) => {
      setAnchorLayout(rect && rect.width > 0 && rect.height > 0 ? rect : undefined);
      setPositionReady(true);
    };
    const timer = setTimeout(
      () => (trigger.current ? measureInFrame(trigger.current, settle) : settle()),
      SETTLE_MS,
    );
    return () => {
      clearTimeout(timer);
      setPositionReady(false);
    };
  }, [isOpen, width, height]);

  return (
    <ContextMenuContext
      value={{
        isOpen,
        open: () => change(true),
        close() {
          change(false);
          return new Promise((resolve) => requestAnimationFrame(() => resolve()));
        },
        anchorLayout: anchorPosition ? { ...anchorPosition, width: 0, height: 0 } : anchor,
        isPositionReady: anchorPosition !== undefined || isMeasured,
        setAnchorLayout,
        setPositionReady,
        trigger,
      }}
    >
      {children}
    </ContextMenuContext>
  );
}
