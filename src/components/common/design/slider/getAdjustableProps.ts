/**
 * Builds the props that make a view act as an adjustable slider. Key presses and accessibility
 * actions look up their target in one table, and the result is clamped before it reaches
 * `onValueChange`. The targets are worked out from the `value` passed in, so the props must be
 * built again whenever it changes.
 */
const STEPS = 20;

type Options = {
  value: number;
  min: number;
  max: number;
  step?: number;
  onValueChange?: (value: number) => void;
};

/** Lets the keyboard and the screen reader's gestures move a slider. */
export function getAdjustableProps({ value, min, max, step = (max - min) / STEPS, onValueChange }: Options) {
  // From 98 in a range of 0 to 100, the default step of 5 aims at 103 and reports 100.
  const change = (next: number) => onValueChange?.(Math.min(max, Math.max(min, next)));
  const targets: Record<string, number> = {
    ArrowRight: value + step,
    ArrowUp: value + step,
    increment: value + step,
    ArrowLeft: value - step,
    ArrowDown: value - step,
    decrement: value - step,
    Home: min,
    End: max,
  };
  const keys: object = {
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      const target = targets[event.key];
      // Keys outside the table, such as Tab, keep their default behaviour.
      if (target === undefined) return;
      event.preventDefault();
      change(target);
    },
  };
  return {
    accessible: true,
    accessibilityRole: "adjustable",
    tabIndex: 0,
    "aria-valuemin": min,
    "aria-valuemax": max,
    "aria-valuenow": value,
    accessibilityActions: [{ name: "increment" }, { name: "decrement" }],
    onAccessibilityAction: ({ nativeEvent }: { nativeEvent: { actionName: string } }) =>
      change(targets[nativeEvent.actionName] ?? value),
    ...keys,
  } as const;
}
