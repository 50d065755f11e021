/*
 * Computes where a bubble goes from the anchor's rectangle, the bubble's size and the gap between
 * them.
 */
import type { Rect, Size } from "@/components/common/layers/anchor/records";
import type { TooltipPosition } from "./constants";

/** The bubble's corner; nothing keeps it on screen. */
export function placeTooltip(position: TooltipPosition, anchor: Rect, bubble: Size, distance: number) {
  const [side, edge] = position.split("-");
  // Negative if the bubble is larger than the anchor. For an anchor at x 100, 40 wide, and a
  // bubble 100 wide, `spare.x` is -60: "top" gives left 70, "top-left" 100, "top-right" 40.
  const spare = { x: anchor.width - bubble.width, y: anchor.height - bubble.height };
  if (side === "left") return { left: anchor.x - bubble.width - distance, top: anchor.y + spare.y / 2 };
  if (side === "right") return { left: anchor.x + anchor.width + distance, top: anchor.y + spare.y / 2 };
  const shift = edge === "left" ? 0 : edge === "right" ? spare.x : spare.x / 2;
  return {
    left: anchor.x + shift,
    top: side === "top" ? anchor.y - bubble.height - distance : anchor.y + anchor.height + distance,
  };
}
