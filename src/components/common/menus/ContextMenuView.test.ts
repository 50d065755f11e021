/*
 * Checks `placeAtPoint` for a menu 254 wide: kept at the point, flipped to its other side, and
 * held at the margin. In the last case 200 - 254 = -54 becomes 16.
 */
import { placeAtPoint } from "./ContextMenuView";

const frame = { width: 390, height: 844 };

test.each([
  ["at the finger", { x: 30, y: 200 }, 120, { left: 30, top: 200 }],
  ["left of it near the right edge", { x: 300, y: 700 }, 120, { left: 46, top: 700 }],
  ["above it near the lower edge", { x: 100, y: 720 }, 120, { left: 100, top: 600 }],
  ["no closer than 16 to the edges", { x: 200, y: 400 }, 440, { left: 16, top: 16 }],
])("a long press menu opens %s", (_where, point, height, expected) => {
  expect(placeAtPoint(point, { width: 254, height }, frame)).toEqual(expected);
});
