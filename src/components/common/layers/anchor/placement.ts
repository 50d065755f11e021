import { useContext } from "react";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";

export type Point = { x: number; y: number };
export type Size = { width: number; height: number };
/** The window; `covered` is the part below the keyboard. */
export type Viewport = Size & { covered: number };
export type Rect = Point & Size;
export type Insets = { top: number; right: number; bottom: number; left: number };

export type Side = "top" | "bottom" | "left" | "right";
export type Align = "start" | "center" | "end";

export type BesideOptions = {
  side: Side;
  align: Align | (string & {});
  sideOffset: number;
  alignOffset: number;
  /** Distance to the window's edges. */
  insets: Insets;
  /** Aligns a panel at the side with its anchor's lower edge when it would leave the window. */
  alignEndOnOverflow?: boolean;
};

/** One dimension of the placement. */
type Axis = { start: number; anchor: number; panel: number; min: number; max: number };

function getAligned({ start, anchor, panel }: Axis, align: string) {
  if (align === "start") return start;
  return align === "end" ? start + anchor - panel : start + (anchor - panel) / 2;
}

/** Flips to the other side only when the panel fits there but not here. */
function getFlipped({ start, anchor, panel, min, max }: Axis, isAfter: boolean, offset: number) {
  const before = start - panel - offset;
  const after = start + anchor + offset;
  const fitsBefore = before >= min;
  const fitsAfter = after + panel <= max;
  return (isAfter ? fitsAfter || !fitsBefore : fitsAfter && !fitsBefore) ? after : before;
}

const keepInside = (value: number, { panel, min, max }: Axis) => Math.min(Math.max(value, min), max - panel);

/** The top left corner of a panel beside its anchor, within the window. */
export function placeBeside(anchor: Rect, panel: Size, frame: Size, options: BesideOptions) {
  const { side, align, sideOffset, alignOffset, insets, alignEndOnOverflow } = options;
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
  const crosses = alignEndOnOverflow === true && level + down.panel > down.max;
  return {
    left: keepInside(getFlipped(across, side === "right", sideOffset), across),
    top: keepInside((crosses ? Math.max(getAligned(down, "end"), down.min) : level) + alignOffset, down),
  };
}

const GAP_BELOW = 8;
const GAP_ABOVE = 4;
const EDGE = 16;

type Placement = { left: number; top?: number; bottom?: number; maxHeight: number };

export type PanelAlign = "start" | "center" | "end";

type Options = {
  align?: PanelAlign;
  /** Height of the status bar. */
  topInset?: number;
};

/** Below the anchor when the panel fits there, else on the side with more space. Without an anchor, centred. */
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
  const spaceBelow = frame.height - top - EDGE;
  const spaceAbove = anchor.y - GAP_ABOVE - Math.max(EDGE, topInset);
  return spaceBelow >= height || spaceBelow >= spaceAbove
    ? { left, top, maxHeight: spaceBelow }
    : { left, bottom: frame.height - anchor.y + GAP_ABOVE, maxHeight: spaceAbove };
}

export const getPanelInsets = ({ covered }: Viewport, insets: Partial<Insets> = {}): Insets => ({
  top: insets.top ?? EDGE,
  right: insets.right ?? EDGE,
  bottom: insets.bottom === undefined ? EDGE : Math.max(insets.bottom - covered, 0),
  left: insets.left ?? EDGE,
});

export function usePlacePanel() {
  const topInset = useContext(SafeAreaInsetsContext)?.top;
  return (anchor: Rect | undefined, size: Size, viewport: Size, align?: PanelAlign) =>
    placePanel(anchor, size, viewport, { align, topInset });
}
