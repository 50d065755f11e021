/*
 * Drives a stat's bar, its number and a passing label for the difference. One effect reacts to a
 * new snapshot and either jumps, shows the label or runs the bar through a level change. A second
 * effect runs when the label goes away and moves the bar and number to the new value. While
 * frozen, neither does anything, and the snapshot current at the end of the freeze is then
 * applied.
 */
import { isEqual } from "es-toolkit/predicate/isEqual";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import {
  cancelAnimation,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import type { ParameterSnapshot } from "@/features/storyChat/records";

export const divideSafely = (a: number, b: number) => (b === 0 ? 0 : a / b);

type Options = { snapshot: ParameterSnapshot; freeze: boolean; animationEnabled: boolean };

/** null hides the number. */
type Shown = { name: string; value: number | null };

const MOVE = { duration: 250 };
const JUMP = { duration: 0 };
const MOVE_DELAY_MS = 100;
const CHANGE_MS = 2000;

/**
 * A value of 30 in a range of 20 to 40 gives 0.5. A range without width gives 0.
 */
const getFraction = ({ value, rangeMinValue, rangeMaxValue }: ParameterSnapshot) =>
  divideSafely(value - rangeMinValue, rangeMaxValue - rangeMinValue);

/** Shows the difference for two seconds. */
function useChangeLabel() {
  const [change, setChange] = useState<number | null>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  function hideChange() {
    clearTimeout(timer.current);
    // Cleared before the state changes, because the effect that the state triggers asks whether
    // the label is still up.
    timer.current = undefined;
    setChange(null);
  }
  function showChange(diff: number) {
    // A second change while the label is up restarts its two seconds.
    clearTimeout(timer.current);
    timer.current = setTimeout(hideChange, CHANGE_MS);
    setChange(diff);
  }
  useEffect(() => () => clearTimeout(timer.current), []);
  // Asks the ref and not the state, since the timer is set at once while the state only changes
  // with the next render.
  return { change, showChange, hideChange, isChangeShown: () => timer.current !== undefined };
}

/**
 * Animates a change: first the difference, then the bar, then the new number. At a new level, the bar runs to its end
 * and continues from the other side.
 */
export function useStatMotion({ snapshot, freeze, animationEnabled }: Options) {
  const { change, showChange, hideChange, isChangeShown } = useChangeLabel();
  const [shown, setShown] = useState<Shown>({ name: snapshot.name, value: snapshot.value });
  const fraction = useSharedValue(getFraction(snapshot));
  // The last snapshot acted upon. It isn't updated during a freeze, so the change is still noticed
  // afterwards.
  const applied = useRef(snapshot);

  const followChange = useEffectEvent(() => {
    const before = applied.current;
    if (freeze || isEqual(snapshot, before)) return;
    applied.current = snapshot;
    const { name, value, diff } = snapshot;
    const showNew = () => setShown({ name, value });

    if (!animationEnabled || diff === 0) {
      hideChange();
      fraction.set(getFraction(snapshot));
      showNew();
    } else if (value >= before.rangeMinValue && value <= before.rangeMaxValue) {
      // Still within the old range: the bar holds where it is, and moves once the label's timer
      // has run out.
      cancelAnimation(fraction);
      showChange(diff);
    } else {
      hideChange();
      // From range 0-100 to value 120 in 100-200, the bar fills to 1, jumps to 0 and grows to 0.2.
      // Down from 100-200 to 80 in 0-100, it empties to 0, jumps to 1 and shrinks to 0.8.
      const end = value > before.rangeMaxValue ? 1 : 0;
      const passEnd = withTiming(1 - end, JUMP, (hasFinished) => {
        "worklet";
        // The new name and number appear as the bar changes sides. A cancelled animation leaves
        // them alone.
        if (hasFinished) scheduleOnRN(showNew);
      });
      fraction.set(withSequence(withTiming(end, MOVE), passEnd, withTiming(getFraction(snapshot))));
    }
  });

  const settle = useEffectEvent(() => {
    if (freeze || isChangeShown()) return;
    applied.current = snapshot;
    const { name, value } = snapshot;
    const showNumber = () => setShown({ name, value });
    // A number that differs is hidden until the bar arrives, while an equal one stays to avoid a
    // flicker.
    setShown((old) => ({ name, value: old.value === value ? value : null }));
    const move = withTiming(getFraction(snapshot), MOVE, (hasFinished) => {
      "worklet";
      if (hasFinished) scheduleOnRN(showNumber);
    });
    fraction.set(withDelay(MOVE_DELAY_MS, move));
  });

  const { name, value, rangeMinValue, rangeMaxValue } = snapshot;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each dependency starts an animation
  useEffect(() => followChange(), [name, value, rangeMinValue, rangeMaxValue, freeze, animationEnabled]);
  // Runs after the effect above, so that its animation wins.
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the difference disappears or `freeze` ends
  useEffect(() => settle(), [change, freeze]);
  useEffect(() => () => cancelAnimation(fraction), [fraction]);

  return { ...shown, change, fraction };
}
