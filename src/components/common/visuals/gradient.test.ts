/*
 * Checks the gradient arithmetic without rendering: the line that an angle or two points give in a
 * box of 100 by 50, the CSS text made from it, and the alpha added to a colour.
 */
import { getCssGradient } from "@/platform/GradientFill.web";
import { getColorWithOpacity, getGradientLine } from "./LinearGradient";

const down = { start: { x: 0.5, y: 0 }, end: { x: 0.5, y: 1 } };
const colors = ["red", "blue"];
const box = { width: 100, height: 50 };
const unmeasured = { width: 0, height: 0 };

test("an angle defines a line through the centre, as long as the diagonal", () => {
  const line = getGradientLine({ ...down, angle: 270, size: box });
  // Half the diagonal is hypot(100, 50) / 2 = 55.9; 270 degrees points up, so the line runs from
  // 25 + 55.9 = 80.9 to 25 - 55.9 = -30.9.
  expect((line?.start.y ?? 0) * box.height).toBeCloseTo(80.9, 1);
  expect((line?.end.y ?? 0) * box.height).toBeCloseTo(-30.9, 1);
  expect((line?.end.x ?? 0) * box.width).toBeCloseTo(50);
});

test("only a diagonal gradient needs the box's size", () => {
  expect(getGradientLine({ ...down, size: unmeasured })).toBeDefined();
  expect(getGradientLine({ ...down, angle: 90, size: unmeasured })).toBeUndefined();
  expect(getGradientLine({ ...down, end: { x: 1, y: 1 }, size: unmeasured })).toBeUndefined();
});

test.each([
  [{ ...down }, "linear-gradient(180deg, red 0%, blue 100%)"],
  [{ ...down, locations: [0.024, 0.7072] }, "linear-gradient(180deg, red 2.4%, blue 70.72%)"],
  [{ start: { x: 0, y: 0 }, end: { x: 0.5, y: 0 } }, "linear-gradient(90deg, red 0%, blue 50%)"],
  [{ start: { x: 0, y: 0 }, end: { x: 1, y: 1 } }, "linear-gradient(116.565deg, red 0%, blue 100%)"],
  [{ start: { x: 0, y: 0 }, end: { x: 1, y: 0.5 } }, "linear-gradient(104.036deg, red 0%, blue 94.444%)"],
])("%j renders as %s", (line, css) => {
  expect(getCssGradient({ colors, size: box, ...line })).toBe(css);
});

test.each([
  ["#141413", 0.72, "#141413b8"],
  ["#000000", 0.5, "#00000080"],
  ["#141413", 0, "#14141300"],
  ["rgba(0, 0, 0, 0.5)", 0.6, "rgba(0, 0, 0, 0.3)"],
])("%s at %d is %s", (color, opacity, expected) => {
  // 0.72 * 255 = 183.6 rounds to 184, which is b8; an rgba colour has its own alpha multiplied
  // instead, 0.5 * 0.6 = 0.3.
  expect(getColorWithOpacity(color, opacity)).toBe(expected);
});
