/*
 * Checks the placement of a 100 by 24 tooltip around a 60 by 40 anchor.
 */
import { placeTooltip } from "./Tooltip";
import type { TooltipPosition } from "./TooltipView";

// For "top", left is 100 + (60 - 100) / 2 = 80 and top is 100 - 24 - 8 = 68. The -8 shows that
// nothing is clamped to the screen.
test.each<[TooltipPosition, number, number]>([
  ["top", 80, 68],
  ["bottom", 80, 148],
  ["left", -8, 108],
  ["right", 168, 108],
  ["top-left", 100, 68],
  ["top-right", 60, 68],
  ["bottom-left", 100, 148],
  ["bottom-right", 60, 148],
])("a tooltip at %s has a distance of 8 to its anchor", (position, left, top) => {
  const anchor = { x: 100, y: 100, width: 60, height: 40 };
  expect(placeTooltip(position, anchor, { width: 100, height: 24 }, 8)).toEqual({ left, top });
});
