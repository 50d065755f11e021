const SLOP = 10;

type Finger = {
  dx: number;
  dy: number;
  /** How far the list under the finger is scrolled. */
  scrolled: number;
  canGrow: boolean;
};

/** Whether a finger on the content moves the sheet or what lies in it. Undefined: too early to say. */
export function decidePull({ dx, dy, scrolled, canGrow }: Finger): "sheet" | "content" | undefined {
  "worklet";
  if (Math.max(Math.abs(dx), Math.abs(dy)) < SLOP) return undefined;
  if (Math.abs(dx) > Math.abs(dy)) return "content";
  return (dy > 0 ? scrolled <= 0 : canGrow) ? "sheet" : "content";
}
