import { createContext } from "react";
import { Gesture } from "react-native-gesture-handler";
import { Easing, makeMutable, withSpring, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { closeLayer, removeLayer } from "@/components/common/layers/layersStore";
import type { SheetStore } from "./sheetStore";

/** Callbacks from the UI thread. */
export const createSheetEvents = (id: number, store: SheetStore) => ({
  hold: () => store.setState({ isHeld: true }),
  letGo: (stop: number) => store.setState({ stop }),
  swipeAway: () => void closeLayer(id, { reason: "drag" }),
  arrive(height: number) {
    if (height === 0) {
      removeLayer(id);
      return;
    }
    const { stop, restedAt, options } = store.getState();
    store.setState({ isHeld: false, restedAt: stop });
    if (stop !== restedAt) options.onRest?.(stop);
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

type Finger = {
  dx: number;
  dy: number;
  /** Scroll offset of the list under the finger. */
  scrolled: number;
  canGrow: boolean;
};

/** Whether a drag moves the sheet or scrolls its content. Undefined until the direction is clear. */
function decidePull({ dx, dy, scrolled, canGrow }: Finger): "sheet" | "content" | undefined {
  "worklet";
  if (Math.max(Math.abs(dx), Math.abs(dy)) < SLOP) return undefined;
  if (Math.abs(dx) > Math.abs(dy)) return "content";
  return (dy > 0 ? scrolled <= 0 : canGrow) ? "sheet" : "content";
}

/** Resistance beyond the highest and lowest position. */
const RESISTANCE = 0.2;
/** Browsers report the last velocity even when the finger has stopped. */
const REST_MS = 80;
/** Seconds of the drag's velocity that are added to its distance. */
const FORESIGHT = 0.25;

/**
 * The sheet's position and gestures. They run on the UI thread, so that no frame is lost after a drag. Created
 * once per sheet, since lists reference its gesture.
 */
export function createSheetMotion({ hold, letGo, swipeAway, arrive }: SheetEvents) {
  // Single values keep the worklet from copying whole objects.
  const { flung, settling } = SHEET_TIMINGS;
  /** Visible height of the sheet, now and after the animation. */
  const shown = makeMutable(0);
  const goal = makeMutable(0);
  const limits = makeMutable({ heights: [0], canLeave: true, canGrow: false });
  /** Scroll offset of the list under the finger. */
  const scrolled = makeMutable(0);
  const grip = makeMutable({ shown: 0, x: 0, y: 0 });
  const movedAt = makeMutable(0);

  const release = (velocity: number) => {
    "worklet";
    const { heights, canLeave } = limits.get();
    const aim = shown.get() - velocity * FORESIGHT;
    if (canLeave && aim < Math.min(...heights) / 2) {
      goal.set(0);
      shown.set(withTiming(0, flung, (isOver) => isOver && scheduleOnRN(arrive, 0)));
      scheduleOnRN(swipeAway);
      return;
    }
    const stop = heights.reduce(
      (best, height, index) => (Math.abs(height - aim) < Math.abs((heights[best] ?? 0) - aim) ? index : best),
      0,
    );
    const height = heights[stop] ?? 0;
    goal.set(height);
    const spring = { ...settling, velocity: -velocity };
    shown.set(withSpring(height, spring, (isOver) => isOver && scheduleOnRN(arrive, height)));
    scheduleOnRN(letGo, stop);
  };

  const createPull = () =>
    Gesture.Pan()
      .onStart(() => {
        "worklet";
        grip.set({ ...grip.get(), shown: shown.get() });
        scheduleOnRN(hold);
      })
      .onUpdate(({ translationY }) => {
        "worklet";
        const { heights, canLeave } = limits.get();
        movedAt.set(Date.now());
        const wanted = grip.get().shown - translationY;
        const lowest = canLeave ? 0 : Math.min(...heights);
        const within = Math.min(Math.max(wanted, lowest), Math.max(...heights));
        shown.set(within + (wanted - within) * RESISTANCE);
      })
      .onEnd(({ velocityY }) => {
        "worklet";
        release(Date.now() - movedAt.get() > REST_MS ? 0 : velocityY);
      });

  const pullByHandle = createPull().activeOffsetY([-4, 4]);
  const pullByContent = createPull()
    .manualActivation(true)
    .onTouchesDown(({ allTouches: [touch] }) => {
      "worklet";
      if (touch) grip.set({ shown: 0, x: touch.absoluteX, y: touch.absoluteY });
    })
    .onTouchesMove(({ allTouches: [touch] }, manager) => {
      "worklet";
      if (!touch) return;
      const { x, y } = grip.get();
      const { canGrow } = limits.get();
      const finger = { dx: touch.absoluteX - x, dy: touch.absoluteY - y, scrolled: scrolled.get(), canGrow };
      const mover = decidePull(finger);
      if (mover === "sheet") manager.activate();
      else if (mover === "content") manager.fail();
    });

  return { shown, goal, limits, scrolled, pullByHandle, pullByContent };
}

export type SheetMotion = ReturnType<typeof createSheetMotion>;

/** Lets lists in the sheet wait for its gesture. */
export const SheetMotionContext = createContext<SheetMotion | null>(null);
