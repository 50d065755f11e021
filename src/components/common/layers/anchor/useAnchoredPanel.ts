import { useEffect, useRef, useState } from "react";
import type { View } from "react-native";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { measureInFrame } from "./measureInFrame";
import type { Rect } from "./records";

type Options = {
  /** The open state is then the caller's. */
  open?: boolean;
  onOpenChange?: (isOpen: boolean) => void;
  /** Lets a closing keyboard or a scrolling list come to rest before the trigger is measured. */
  settleMs?: number;
};

/** The open state of a panel and where its trigger stands, measured anew for each opening. */
export function useAnchoredPanel({ open, onOpenChange, settleMs = 0 }: Options) {
  const [isOwnOpen, setOwnOpen] = useState(false);
  const [anchorLayout, setAnchorLayout] = useState<Rect>();
  const [isPositionReady, setPositionReady] = useState(false);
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
    /** Resolves on the next frame, when the panel has gone. */
    close() {
      change(false);
      return new Promise<void>((resolve) => requestAnimationFrame(() => resolve()));
    },
    trigger,
    /** In the app's window. Without one the panel stands in the middle. */
    anchorLayout,
    isPositionReady,
    setAnchorLayout,
    setPositionReady,
  };
}

export type AnchoredPanel = ReturnType<typeof useAnchoredPanel>;
