import type { Rect, Size } from "./records";

const GAP_BELOW = 8;
const GAP_ABOVE = 4;
const EDGE = 16;

type Placement = { left: number; top?: number; bottom?: number; maxHeight: number };

export type PanelAlign = "start" | "center" | "end";

type Options = {
  align?: PanelAlign;
  /** What the system's bar covers at the top. */
  topInset?: number;
};

/**
 * Under the anchor when a panel of this size has room there, else where there is more room, and then no higher
 * than that room. Without an anchor: in the middle of the window.
 */
export function placePanel(
  anchor: Rect | undefined,
  { width, height }: Size,
  frame: Size,
  { align = "start", topInset = 0 }: Options = {},
): Placement {
  if (!anchor) {
    const maxHeight = frame.height - 2 * EDGE;
    const top = Math.max((frame.height - height) / 2, EDGE);
    return { left: (frame.width - width) / 2, top, maxHeight };
  }
  const spare = anchor.width - width;
  const aligned = anchor.x + { start: 0, center: spare / 2, end: spare }[align];
  const left = Math.max(Math.min(aligned, frame.width - width - EDGE), EDGE);
  const top = anchor.y + anchor.height + GAP_BELOW;
  const roomBelow = frame.height - top - EDGE;
  const roomAbove = anchor.y - GAP_ABOVE - Math.max(EDGE, topInset);
  return roomBelow >= height || roomBelow >= roomAbove
    ? { left, top, maxHeight: roomBelow }
    : { left, bottom: frame.height - anchor.y + GAP_ABOVE, maxHeight: roomAbove };
}
