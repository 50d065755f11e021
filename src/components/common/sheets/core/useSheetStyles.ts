import { useEffect } from "react";
import { useAnimatedStyle, withTiming } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { scheduleOnRN } from "react-native-worklets";
import { useStore } from "zustand";
import type { Layer } from "@/components/common/layers/layersStore";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { SHEET_TIMINGS, type SheetEvents, type SheetMotion } from "./createSheetMotion";
import type { SheetStore } from "./sheetStore";
import { useKeyboardCover } from "./useKeyboardCover";

/** A snap point: the content's height, a share of the window's, or points. */
export type SnapPoint = "auto" | `${number}%` | number;

type Measures = {
  window: number;
  /** Maximum height of a sheet. */
  maxHeight: number;
  content: number;
};

const getHeight = (snapPoint: SnapPoint, { window, content }: Measures) => {
  if (snapPoint === "auto") return content;
  return typeof snapPoint === "number" ? snapPoint : (window * Number.parseFloat(snapPoint)) / 100;
};

/** In points. With "auto", no snap point is lower than the content. */
export function resolveSnapPoints(snapPoints: readonly SnapPoint[], measures: Measures): number[] {
  const least = snapPoints.includes("auto") ? measures.content : 0;
  return snapPoints.map((snapPoint) =>
    Math.min(Math.max(getHeight(snapPoint, measures), least), measures.maxHeight),
  );
}

const FIT_CONTENT: readonly SnapPoint[] = ["auto"];
/** Space above the highest sheet. */
const SPACE_ABOVE = 16;
/** Keeps a sheet without content visible, so that it can be closed. */
const MIN_HEIGHT = 32;

type Parts = { layer: Layer; store: SheetStore; motion: SheetMotion; events: SheetEvents };

/** Animates the sheet to its snap point and returns its styles. */
export function useSheetStyles({ layer, store, motion, events }: Parts) {
  const { phase, dismissible, isBusy } = layer;
  const { options, snapIndex, contentHeight, isDragged } = useStore(store);
  const {
    snapPoints = FIT_CONTENT,
    canSwipeAway = true,
    maxContentHeight = Number.POSITIVE_INFINITY,
  } = options;
  const { visibleHeight, targetHeight, limits } = motion;
  const { settle } = events;
  const { height: window } = useWindowFrame();
  const { top, bottom } = useSafeAreaInsets();
  const keyboard = useKeyboardCover();

  const maxHeight = Math.max(0, window - top - SPACE_ABOVE);
  const heights = resolveSnapPoints(snapPoints, {
    window,
    maxHeight,
    content: Math.max(contentHeight ?? 0, MIN_HEIGHT),
  });
  const lowest = Math.min(...heights);
  const resting = heights[Math.min(snapIndex, heights.length - 1)] ?? lowest;
  const isOpen = phase === "open";
  const fitsContent = snapPoints.includes("auto");
  const isLaidOut = window > 0 && (!fitsContent || contentHeight !== undefined);

  useEffect(() => {
    const canClose = canSwipeAway && dismissible && !isBusy;
    // A sheet that fits its content grows by its handle only.
    limits.set({ heights, canClose, canExpand: !fitsContent && resting < Math.max(...heights) });
  }, [limits, heights, resting, fitsContent, canSwipeAway, dismissible, isBusy]);

  useEffect(() => {
    const height = isOpen ? resting : 0;
    const isUnderWay = targetHeight.get() === height && visibleHeight.get() > 0;
    const isWaiting = isOpen && (isDragged || !isLaidOut);
    if (isUnderWay || isWaiting) return;
    targetHeight.set(height);
    const timing = isOpen ? SHEET_TIMINGS.moving : SHEET_TIMINGS.closing;
    visibleHeight.set(withTiming(height, timing, (isOver) => isOver && scheduleOnRN(settle, height)));
  }, [isOpen, isDragged, isLaidOut, resting, visibleHeight, targetHeight, settle]);

  const panel = useAnimatedStyle(() => {
    // The content's bottom padding may lie behind the keyboard.
    const lift = Math.max(0, keyboard.get() - bottom);
    return { transform: [{ translateY: -(Math.min(visibleHeight.get(), maxHeight - lift) + lift) }] };
  });

  const isStretched = !fitsContent || isDragged || resting > lowest;
  const least = isOpen ? lowest : resting;
  // Limits the content to the visible part of the panel, so that its footer stays visible.
  const body = useAnimatedStyle(() => {
    const free = maxHeight - Math.max(0, keyboard.get() - bottom);
    if (!isStretched) return { minHeight: 0, maxHeight: Math.min(maxContentHeight, free) };
    const height = Math.min(Math.max(visibleHeight.get(), least), free);
    return { minHeight: height, maxHeight: height };
  });

  const { backdropOpacity = 0.5 } = options;
  const shade = useAnimatedStyle(() => ({
    opacity: lowest > 0 ? Math.min(1, visibleHeight.get() / lowest) * backdropOpacity : 0,
  }));

  const onBodyHeight = (height: number) => {
    if (!isStretched && isOpen && height !== contentHeight) store.setState({ contentHeight: height });
  };
  return { panel, body, shade, window, onBodyHeight };
}
