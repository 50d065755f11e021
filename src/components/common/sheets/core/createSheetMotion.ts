import { createContext } from "react";
import { Gesture } from "react-native-gesture-handler";
import { Easing, makeMutable, withSpring, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { closeLayer, removeLayer } from "@/components/common/layers/layersStore";
import type { SheetStore } from "./sheetStore";

/** Callbacks from the UI thread. */
export const createSheetEvents = (id: number, store: SheetStore) => ({
  startDrag: () => store.setState({ isDragged: true }),
  endDrag: (snapIndex: number) => store.setState({ snapIndex }),
  closeBySwipe: () => void closeLayer(id, { reason: "drag" }),
  settle(height: number) {
    if (height === 0) {
      removeLayer(id);
      return;
    }
    const { snapIndex, settledIndex, options } = store.getState();
    store.setState({ isDragged: false, settledIndex: snapIndex });
    if (snapIndex !== settledIndex) options.onSnap?.(snapIndex);
  },
});

export type SheetEvents = ReturnType<typeof createSheetEvents>;

const easing = Easing.bezier(0.25, 0.1, 0.25, 1);

export const SHEET_TIMINGS = {
  moving: { duration: 300, easing },
  closing: { duration: 220, easing },
  /** After a swipe, at about the finger's speed. */
  flung: { duration: 200, easing: Easing.out(Easing.quad) },
  /** Back to a snap point after a drag. */
  settling: { mass: 1, stiffness: 320, damping: 36, overshootClamping: true, energyThreshold: 1e-5 },
};

const SLOP = 10;

type Drag = {
  dx: number;
  dy: number;
  /** Scroll offset of the list under the finger. */
  scrollOffset: number;
  canExpand: boolean;
};

/** Whether a drag moves the sheet or scrolls its content. Undefined until the direction is clear. */
function getDragTarget({ dx, dy, scrollOffset, canExpand }: Drag): "sheet" | "content" | undefined {
  "worklet";
  if (Math.max(Math.abs(dx), Math.abs(dy)) < SLOP) return undefined;
  if (Math.abs(dx) > Math.abs(dy)) return "content";
  return (dy > 0 ? scrollOffset <= 0 : canExpand) ? "sheet" : "content";
}

/** Resistance beyond the highest and lowest position. */
const RESISTANCE = 0.2;
/** Browsers report the last velocity even when the finger has stopped. */
const REST_MS = 80;
/** Seconds of the drag's velocity that are added to its distance. */
const FLING_SECONDS = 0.25;

/**
 * The sheet's position and gestures. They run on the UI thread, so that no frame is lost after a drag. Created
 * once per sheet, since lists reference its gesture.
 */
export function createSheetMotion({ startDrag, endDrag, closeBySwipe, settle }: SheetEvents) {
  // Single values keep the worklet from copying whole objects.
  const { flung, settling } = SHEET_TIMINGS;
  /** Visible height of the sheet, now and after the animation. */
  const visibleHeight = makeMutable(0);
  const targetHeight = makeMutable(0);
  const limits = makeMutable({ heights: [0], canClose: true, canExpand: false });
  /** Scroll offset of the list under the finger. */
  const scrollOffset = makeMutable(0);
  const dragStart = makeMutable({ visibleHeight: 0, x: 0, y: 0 });
  const lastMoveAt = makeMutable(0);

  const release = (velocity: number) => {
    "worklet";
    const { heights, canClose } = limits.get();
    const projectedHeight = visibleHeight.get() - velocity * FLING_SECONDS;
    if (canClose && projectedHeight < Math.min(...heights) / 2) {
      targetHeight.set(0);
      visibleHeight.set(withTiming(0, flung, (isOver) => isOver && scheduleOnRN(settle, 0)));
      scheduleOnRN(closeBySwipe);
      return;
    }
    const snapIndex = heights.reduce(
      (best, height, index) =>
        Math.abs(height - projectedHeight) < Math.abs((heights[best] ?? 0) - projectedHeight) ? index : best,
      0,
    );
    const height = heights[snapIndex] ?? 0;
    targetHeight.set(height);
    const spring = { ...settling, velocity: -velocity };
    visibleHeight.set(withSpring(height, spring, (isOver) => isOver && scheduleOnRN(settle, height)));
    scheduleOnRN(endDrag, snapIndex);
  };

  const createDrag = () =>
    Gesture.Pan()
      .onStart(() => {
        "worklet";
        dragStart.set({ ...dragStart.get(), visibleHeight: visibleHeight.get() });
        scheduleOnRN(startDrag);
      })
      .onUpdate(({ translationY }) => {
        "worklet";
        const { heights, canClose } = limits.get();
        lastMoveAt.set(Date.now());
        const draggedHeight = dragStart.get().visibleHeight - translationY;
        const lowest = canClose ? 0 : Math.min(...heights);
        const within = Math.min(Math.max(draggedHeight, lowest), Math.max(...heights));
        visibleHeight.set(within + (draggedHeight - within) * RESISTANCE);
      })
      .onEnd(({ velocityY }) => {
        "worklet";
        release(Date.now() - lastMoveAt.get() > REST_MS ? 0 : velocityY);
      });

  const handleGesture = createDrag().activeOffsetY([-4, 4]);
  const contentGesture = createDrag()
    .manualActivation(true)
    .onTouchesDown(({ allTouches: [touch] }) => {
      "worklet";
      if (touch) dragStart.set({ visibleHeight: 0, x: touch.absoluteX, y: touch.absoluteY });
    })
    .onTouchesMove(({ allTouches: [touch] }, manager) => {
      "worklet";
      if (!touch) return;
      const { x, y } = dragStart.get();
      const { canExpand } = limits.get();
      const drag = {
        dx: touch.absoluteX - x,
        dy: touch.absoluteY - y,
        scrollOffset: scrollOffset.get(),
        canExpand,
      };
      const target = getDragTarget(drag);
      if (target === "sheet") manager.activate();
      else if (target === "content") manager.fail();
    });

  return { visibleHeight, targetHeight, limits, scrollOffset, handleGesture, contentGesture };
}

export type SheetMotion = ReturnType<typeof createSheetMotion>;

/** Lets lists in the sheet wait for its gesture. */
export const SheetMotionContext = createContext<SheetMotion | null>(null);
