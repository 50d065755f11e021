import { Gesture } from "react-native-gesture-handler";
import { makeMutable, withSpring, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import type { SheetEvents } from "./createSheetEvents";
import { decidePull } from "./decidePull";
import { SHEET_TIMINGS } from "./sheetTimings";

/** Beyond its limits the sheet follows the finger reluctantly. */
const RESISTANCE = 0.2;
/** A finger that rested before it left has no speed; browsers report the last one they saw. */
const REST_MS = 80;
/** Seconds of the finger's speed that count when it lets go. */
const FORESIGHT = 0.25;

/**
 * A sheet's place on the screen and the fingers that move it. The first frame after a finger has left belongs to
 * the animation already, so all of this runs where the fingers are watched. Made once for each sheet: lists in the
 * sheet wait for its gesture by identity.
 */
export function createSheetMotion({ hold, letGo, swipeAway, arrive }: SheetEvents) {
  // A worklet copies each object it names as a whole, hence so many single names.
  const { flung, settling } = SHEET_TIMINGS;
  /** How much of the sheet is in sight, and how much is going to be. */
  const shown = makeMutable(0);
  const goal = makeMutable(0);
  const limits = makeMutable({ heights: [0], canLeave: true, canGrow: false });
  /** How far the list under the finger is scrolled. */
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
