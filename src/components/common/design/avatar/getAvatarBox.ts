/*
 * Computes the pixel size, width, height and corner radius of an avatar from a named size, a
 * number or "full" and one of three shapes.
 */
import type { ViewStyle } from "react-native";

export type AvatarShape = "Circle" | "Square" | "Rectangle";
export type AvatarSize = keyof typeof SIZES | "full" | number;

const RADIUS = 12;
const RECTANGLE_RATIO = 1.5;

const SIZES = {
  xs: { px: 24, square: 8, rectangle: 4 },
  sm: { px: 32, square: RADIUS, rectangle: 6 },
  md: { px: 40, square: RADIUS, rectangle: 6 },
  lg: { px: 48, square: RADIUS, rectangle: 8 },
  xl: { px: 56, square: RADIUS, rectangle: RADIUS },
  "2xl": { px: 64, square: RADIUS, rectangle: RADIUS },
  "4xl": { px: 96, square: RADIUS, rectangle: RADIUS },
  "6xl": { px: 128, square: RADIUS, rectangle: RADIUS },
  "99xl": { px: 192, square: RADIUS, rectangle: RADIUS },
} as const;

type Box = Pick<ViewStyle, "width" | "height" | "aspectRatio"> & { borderRadius: number };

export function getAvatarBox(size: AvatarSize, shape: AvatarShape): { px: number; box: Box } {
  const isRectangle = shape === "Rectangle";
  // "full" has no pixel size to report, so `px` is 0 and the aspect ratio sets the height: a
  // rectangle is 1.5 times as tall as wide.
  if (size === "full") {
    const borderRadius = shape === "Circle" ? 9999 : RADIUS;
    return {
      px: 0,
      box: { width: "100%", aspectRatio: isRectangle ? 1 / RECTANGLE_RATIO : 1, borderRadius },
    };
  }
  const row = typeof size === "number" ? { px: size, square: RADIUS, rectangle: RADIUS } : SIZES[size];
  // For "md", a circle gets radius 20, a square 12 and a rectangle 6, the last in a box of 40 by
  // 60.
  const radii = { Circle: row.px / 2, Square: row.square, Rectangle: row.rectangle };
  const height = isRectangle ? row.px * RECTANGLE_RATIO : row.px;
  return { px: row.px, box: { width: row.px, height, borderRadius: radii[shape] } };
}
