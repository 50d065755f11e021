import { createRef, useEffect, useRef, useState } from "react";
import type { View } from "react-native";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import type { Rect } from "./placement";

/** The layer host's view, which defines the origin. */
export const frameView = createRef<View>();

/** Measures a view relative to the layer host. */
export function measureInFrame(view: View, onMeasured: (rect: Rect) => void) {
  view.measureInWindow((x, y, width, height) => {
    if (!frameView.current) return onMeasured({ x, y, width, height });
    frameView.current.measureInWindow((left, top) => onMeasured({ x: x - left, y: y - top, width, height }));
  });
}

type Options = {
  /** Makes the panel controlled. */
  open?: boolean;
  onOpenChange?: (isOpen: boolean) => void;
  /** Delay before measuring, for a closing keyboard or a list that still scrolls. */
  settleMs?: number;
};

/** Open state of a panel and the position of its trigger. */
export function useAnchoredPanel({ open, onOpenChange, settleMs = 0 }: Options) {
  const [isOwnOpen, setOwnOpen] = useState(false);
  const [anchorLayout, setAnchorLayout] = useState<Rect>();
  const [isPositionReady, setPositionReady] = useState(false);
  const trigger = useRef<View>(null);
  const { width, height } = useWindowFrame();
  const isOpen = open ?? isOwnOpen;
  const change = onOpenChange ?? setOwnOpen;

  // biome-ignore lint/correctness/useExhaustiveDependencies: measures again when the phone is rotated
  useEffect(() => {
    if (!isOpen) return;
    const settle = (rect?: Rect) => {
      setAnchorLayout(rect && rect.width > 0 && rect.height > 0 ? rect : undefined);
      setPositionReady(true);
    };
    const timer = setTimeout(
      () => (trigger.current ? measureInFrame(trigger.current, settle) : settle()),
      settleMs,
    );
    return () => {
      clearTimeout(timer);
      setPositionReady(false);
    };
  }, [isOpen, width, height, settleMs]);

  return {
    isOpen,
    open: () => change(true),
    /** Resolves on the next frame, when the panel has been removed. */
    close() {
      change(false);
      return new Promise<void>((resolve) => requestAnimationFrame(() => resolve()));
    },
    trigger,
    /** Undefined without a trigger; the panel is then centred. */
    anchorLayout,
    isPositionReady,
    setAnchorLayout,
    setPositionReady,
  };
}

export type AnchoredPanel = ReturnType<typeof useAnchoredPanel>;
