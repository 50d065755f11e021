/*
 * Pins the results of the colour, spacing, size, shadow and text helpers with concrete values.
 * Most cases sit at the borders of the accepted input: zero, unknown tokens, missing prefixes and
 * raw values that must pass through. A changed token value or fallback rule shows up here first as
 * a changed literal.
 */
import {
  getContrastColor,
  getLuminance,
  hexToRgba,
  resolveColorValue,
  withOpacity,
} from "@/components/common/design/utils/colors";
import { addShadowUnits } from "@/components/common/design/utils/layout";
import {
  applySpacingModifiers,
  resolveRadius,
  resolveShadow,
  resolveSize,
  resolveSpacing,
} from "@/components/common/design/utils/resolvers";
import { darkColorTokens, getColorTokens, lightColorTokens } from "./colors";
import { getTypoStyle } from "./typography";

test("both themes have the same 66 colour tokens", () => {
  expect(Object.keys(lightColorTokens)).toHaveLength(66);
  // Compares the order of the names too, as both lists are arrays.
  expect(Object.keys(darkColorTokens)).toEqual(Object.keys(lightColorTokens));
  expect(getColorTokens("system")).toBe(lightColorTokens);
});

test.each([
  ["primary", false, "#1A1918"],
  ["primary", true, "#FAFAFA"],
  ["#DFFF2C", true, "#DFFF2C"],
  ["Primary", true, "Primary"],
  ["rgba(0, 0, 0, 0.5)", false, "rgba(0, 0, 0, 0.5)"],
])("resolves colour %p (dark: %p) to %p", (value, isDark, expected) => {
  // Token names are case-sensitive, so "Primary" counts as a raw colour.
  expect(resolveColorValue(value, isDark)).toBe(expected);
});

test.each([
  [resolveSpacing, "spacing-0.5", 2],
  [resolveSpacing, "spacing-0", 0],
  [resolveSpacing, "spacing-13", undefined],
  [resolveSpacing, "8", undefined],
  [resolveSpacing, 7, 7],
  [resolveRadius, "rounded-full", 9999],
  [resolveRadius, "rounded-2xl", undefined],
  [resolveSize, "size-sm", 384],
  [resolveSize, "size-full", "100%"],
  [resolveSize, "50%", "50%"],
  [resolveShadow, "shadow-none", "none"],
  [resolveShadow, "0 1px red", "0 1px red"],
])("%p resolves %p to %p", (resolve, value, expected) => {
  // Spacing and radius drop texts they don't know, while size and shadow pass them on.
  expect((resolve as (value: unknown) => unknown)(value)).toBe(expected);
});

test("a margin of 0 is applied", () => {
  const style = {};
  // Guards against a truthiness check, which would lose the 0.
  applySpacingModifiers(style, { m: "spacing-0", pv: 3 });
  expect(style).toEqual({ margin: 0, paddingVertical: 3 });
});

test("shadow lengths get units, colours stay unchanged", () => {
  // Numbers inside brackets belong to a colour and get no unit; nor does a length that already has
  // one.
  expect(addShadowUnits("0 1 4 -1 rgba(0, 0, 0, 0.1), 0 1 2 -1 rgba(0, 0, 0, 0.06)")).toBe(
    "0px 1px 4px -1px rgba(0, 0, 0, 0.1), 0px 1px 2px -1px rgba(0, 0, 0, 0.06)",
  );
  expect(addShadowUnits("0 0 0 3px rgba(0, 0, 0, 0.1)")).toBe("0px 0px 0px 3px rgba(0, 0, 0, 0.1)");
});

test("text styles use the font face of their weight", () => {
  expect(getTypoStyle("2xs", "paragraph", "semibold")).toEqual({
    fontFamily: "Pretendard",
    fontWeight: "600",
    fontSize: 10,
    letterSpacing: 0,
    lineHeight: 15,
  });
  expect(getTypoStyle("base", "none", "regular")).not.toHaveProperty("lineHeight");
  // An unknown weight falls back to regular, and 15 * 1.5 gives 22.5.
  expect(getTypoStyle("md", "paragraph", "nonsense")).toMatchObject({
    fontWeight: "400",
    lineHeight: 22.5,
  });
});

test("colour helpers", () => {
  expect(hexToRgba("E72E00", 0.4)).toBe("rgba(231, 46, 0, 0.4)");
  // The short form with three digits isn't accepted.
  expect(() => withOpacity("#FFF", 1)).toThrow("Invalid hex color: #FFF");
  expect(withOpacity("rgb(1, 2,3)", 0.5)).toBe("rgba(1, 2, 3, 0.5)");
  expect(withOpacity("rgba(0, 0, 0, 0.8)", 0.5)).toBe("rgba(0, 0, 0, 0.5)");
  expect(withOpacity("primary", 0.5)).toBe("primary");
  // (299 * 255 + 587 * 68 + 114 * 50) / 1000 = 121.861, which is below 128 and so gets white text
  // in the next check.
  expect(getLuminance("#FF4432")).toBeCloseTo(121.861);
  expect(["#A3A3A3", "#FF4432", "nonsense"].map(getContrastColor)).toEqual(["#000000", "#FFFFFF", "#FFFFFF"]);
});
