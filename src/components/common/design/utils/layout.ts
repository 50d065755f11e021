/*
 * Translates short layout props into a React Native style and strips them from the props that are
 * passed on. `buildLayoutStyle` resolves tokens first, decides whether there is anything to style,
 * then writes the properties that were given. `omitLayoutProps` is its counterpart and relies on a
 * list of names that must match `LayoutProps`.
 */
import type { Insets, ViewStyle } from "react-native";
import { type ColorValue, resolveColorValue } from "./colors";
import {
  type RadiusValue,
  resolveRadius,
  resolveShadow,
  resolveSize,
  type ShadowValue,
  type SizeValue,
  SPACING_KEYS,
  type SpacingProps,
} from "./resolvers";

export const JUSTIFY_MAP = {
  start: "flex-start",
  end: "flex-end",
  center: "center",
  between: "space-between",
  around: "space-around",
  evenly: "space-evenly",
} as const;

export const ALIGN_MAP = {
  start: "flex-start",
  end: "flex-end",
  center: "center",
  stretch: "stretch",
  baseline: "baseline",
} as const;

export type LayoutProps = {
  row?: boolean;
  col?: boolean;
  justify?: keyof typeof JUSTIFY_MAP;
  items?: keyof typeof ALIGN_MAP;
  rounded?: RadiusValue;
  border?: boolean | number;
  borderColor?: ColorValue;
  bg?: ColorValue;
  isDark?: boolean;
  flex?: boolean | number;
  shadow?: ShadowValue;
  width?: SizeValue;
  height?: SizeValue;
};

/** Returns undefined without layout props. */
export function buildLayoutStyle(props: LayoutProps): ViewStyle | undefined {
  const { row, col, justify, items, border, borderColor, bg, isDark = false, flex } = props;
  const radius = resolveRadius(props.rounded);
  const shadow = resolveShadow(props.shadow);
  const width = resolveSize(props.width);
  const height = resolveSize(props.height);
  // These count even when they are 0, unlike the props in the next check, where 0, false and empty
  // text mean "not given". `isDark` alone yields no style.
  const hasValue = [radius, shadow, flex, width, height].some(
    (value) => value !== undefined && value !== null,
  );
  if (!hasValue && !(row || col || justify || items || borderColor || border || bg)) return undefined;

  const style: ViewStyle = {};
  // `row` wins if both are set.
  if (row) style.flexDirection = "row";
  else if (col) style.flexDirection = "column";
  if (justify) style.justifyContent = JUSTIFY_MAP[justify];
  if (items) style.alignItems = ALIGN_MAP[items];
  if (radius !== undefined) style.borderRadius = radius;
  if (border || borderColor) {
    // `true`, or a colour without a width, gives 1; a number such as 2 is used as it is. With a
    // colour, a `border` of 0 also becomes 1.
    style.borderWidth = typeof border === "number" && border ? border : 1;
    style.borderColor = resolveColorValue(borderColor || "border", isDark);
  }
  if (bg) style.backgroundColor = resolveColorValue(bg, isDark);
  // `true` becomes 1 and `false` becomes 0.
  if (flex !== undefined && flex !== null) style.flex = Number(flex);
  if (shadow && shadow !== "none") style.boxShadow = shadow;
  if (width !== undefined) style.width = width;
  if (height !== undefined) style.height = height;
  return style;
}

/** Adds the unit "px", without which the shadow is ignored. */
export const addShadowUnits = (boxShadow: string): string =>
  boxShadow.replace(/(^|[\s,])(-?[\d.]+)(?=\s)(?![^(]*\))/g, "$1$2px");

/**
 * The type checks that these names exist, not that the list is complete: a new layout prop must be
 * added by hand.
 */
const LAYOUT_PROPS: (keyof LayoutProps)[] = [
  "row",
  "col",
  "justify",
  "items",
  "rounded",
  "border",
  "borderColor",
  "bg",
  "isDark",
  "flex",
  "shadow",
  "width",
  "height",
];
const CONSUMED = new Set<string>([...LAYOUT_PROPS, ...Object.keys(SPACING_KEYS)]);

export function omitLayoutProps<Props extends object>(
  props: Props,
): Omit<Props, keyof LayoutProps | keyof SpacingProps> {
  // Builds a shallow copy and leaves `props` untouched.
  return Object.fromEntries(Object.entries(props).filter(([name]) => !CONSUMED.has(name))) as Props;
}

/**
 * 8 becomes 8 on all four sides. Ready insets, null and undefined pass through.
 */
export const toInsets = (slop?: Insets | number | null): Insets | null | undefined =>
  typeof slop === "number" ? { top: slop, bottom: slop, left: slop, right: slop } : slop;
