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
export type SheetStop = "auto" | `${number}%` | number;

type Measures = {
  window: number;
  /** Maximum height of a sheet. */
  maxHeight: number;
  content: number;
};

const getHeight = (stop: SheetStop, { window, content }: Measures) => {
  if (stop === "auto") return content;
  return typeof stop === "number" ? stop : (window * Number.parseFloat(stop)) / 100;
};

/** In points. With "auto", no snap point is lower than the content. */
export function resolveStops(stops: readonly SheetStop[], measures: Measures): number[] {
  const least = stops.includes("auto") ? measures.content : 0;
  return stops.map((stop) => Math.min(Math.max(getHeight(stop, measures), least), measures.maxHeight));
}

const FIT: readonly SheetStop[] = ["auto"];
/** Space above the highest sheet. */
const SPACE_ABOVE = 16;
/** Keeps a sheet without content visible, so that it can be closed. */
const LEAST_HEIGHT = 32;

type Parts = { layer: Layer; store: SheetStore; motion: SheetMotion; events: SheetEvents };

/** Animates the sheet to its snap point and returns its styles. */
export function useSheetStyles({ layer, store, motion, events }: Parts) {
  const { phase, dismissible, isBusy } = layer;
  const { options, stop, contentHeight, isHeld } = useStore(store);
  const { stops = FIT, canSwipeAway = true, maxContentHeight = Number.POSITIVE_INFINITY } = options;
  const { shown, goal, limits } = motion;
  const { arrive } = events;
  const { height: window } = useWindowFrame();
  const { top, bottom } = useSafeAreaInsets();
  const keyboard = useKeyboardCover();

  const maxHeight = Math.max(0, window - top - SPACE_ABOVE);
  const heights = resolveStops(stops, {
    window,
    maxHeight,
    content: Math.max(contentHeight ?? 0, LEAST_HEIGHT),
  });
  const lowest = Math.min(...heights);
  const resting = heights[Math.min(stop, heights.length - 1)] ?? lowest;
  const isOpen = phase === "open";
  const fitsContent = stops.includes("auto");
  const isLaidOut = window > 0 && (!fitsContent || contentHeight !== undefined);

  useEffect(() => {
    const canLeave = canSwipeAway && dismissible && !isBusy;
    // A sheet that fits its content grows by its handle only.
    limits.set({ heights, canLeave, canGrow: !fitsContent && resting < Math.max(...heights) });
  }, [limits, heights, resting, fitsContent, canSwipeAway, dismissible, isBusy]);

  useEffect(() => {
    const height = isOpen ? resting : 0;
    const isUnderWay = goal.get() === height && shown.get() > 0;
    const isWaiting = isOpen && (isHeld || !isLaidOut);
    if (isUnderWay || isWaiting) return;
    goal.set(height);
    const timing = isOpen ? SHEET_TIMINGS.moving : SHEET_TIMINGS.closing;
    shown.set(withTiming(height, timing, (isOver) => isOver && scheduleOnRN(arrive, height)));
  }, [isOpen, isHeld, isLaidOut, resting, shown, goal, arrive]);

  const panel = useAnimatedStyle(() => {
    // The content's bottom padding may lie behind the keyboard.
    const lift = Math.max(0, keyboard.get() - bottom);
    return { transform: [{ translateY: -(Math.min(shown.get(), maxHeight - lift) + lift) }] };
  });

  const isStretched = !fitsContent || isHeld || resting > lowest;
  const least = isOpen ? lowest : resting;
  // Limits the content to the visible part of the panel, so that its footer stays visible.
  const body = useAnimatedStyle(() => {
    const free = maxHeight - Math.max(0, keyboard.get() - bottom);
    if (!isStretched) return { minHeight: 0, maxHeight: Math.min(maxContentHeight, free) };
    const height = Math.min(Math.max(shown.get(), least), free);
    return { minHeight: height, maxHeight: height };
  });

  const { backdropOpacity = 0.5 } = options;
  const shade = useAnimatedStyle(() => ({
    opacity: lowest > 0 ? Math.min(1, shown.get() / lowest) * backdropOpacity : 0,
  }));

  const onBodyHeight = (height: number) => {
    if (!isStretched && isOpen && height !== contentHeight) store.setState({ contentHeight: height });
  };
  return { panel, body, shade, window, onBodyHeight };
}
