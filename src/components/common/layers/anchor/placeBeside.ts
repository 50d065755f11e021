import type { Insets, Rect, Size } from "./records";

export type Side = "top" | "bottom" | "left" | "right";
export type Align = "start" | "center" | "end";

export type BesideOptions = {
  side: Side;
  align: Align | (string & {});
  sideOffset: number;
  alignOffset: number;
  /** What stays free at the window's edges. */
  insets: Insets;
  /** A panel at the left or right that would cross the lower edge ends level with its anchor. */
  endsLevel?: boolean;
};

/** One direction: where the anchor starts, both lengths, and the room. */
type Axis = { start: number; anchor: number; panel: number; min: number; max: number };

function getAligned({ start, anchor, panel }: Axis, align: string) {
  if (align === "start") return start;
  return align === "end" ? start + anchor - panel : start + (anchor - panel) / 2;
}

/** Before or after the anchor: the other way round only where that alone fits. */
function getFlipped({ start, anchor, panel, min, max }: Axis, isAfter: boolean, offset: number) {
  const before = start - panel - offset;
  const after = start + anchor + offset;
  const fitsBefore = before >= min;
  const fitsAfter = after + panel <= max;
  return (isAfter ? fitsAfter || !fitsBefore : fitsAfter && !fitsBefore) ? after : before;
}

const keepInside = (value: number, { panel, min, max }: Axis) => Math.min(Math.max(value, min), max - panel);

/** The corner of a panel beside its anchor, kept inside the window. */
export function placeBeside(anchor: Rect, panel: Size, frame: Size, options: BesideOptions) {
  const { side, align, sideOffset, alignOffset, insets, endsLevel } = options;
  const across: Axis = {
    start: anchor.x,
    anchor: anchor.width,
    panel: panel.width,
    min: insets.left,
    max: frame.width - insets.right,
  };
  const down: Axis = {
    start: anchor.y,
    anchor: anchor.height,
    panel: panel.height,
    min: insets.top,
    max: frame.height - insets.bottom,
  };
  if (side === "top" || side === "bottom") {
    return {
      left: keepInside(getAligned(across, align) + alignOffset, across),
      top: keepInside(getFlipped(down, side === "bottom", sideOffset), down),
    };
  }
  const level = getAligned(down, align);
  const crosses = endsLevel === true && level + down.panel > down.max;
  return {
    left: keepInside(getFlipped(across, side === "right", sideOffset), across),
    top: keepInside((crosses ? Math.max(getAligned(down, "end"), down.min) : level) + alignOffset, down),
  };
}
