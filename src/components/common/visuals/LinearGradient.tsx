import { type ReactNode, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { GradientFill } from "@/platform/GradientFill";
import type { GradientFillProps, GradientPoint } from "@/platform/gradientFillProps";

type Options = { start: GradientPoint; end: GradientPoint; angle?: number } & Pick<GradientFillProps, "size">;

/**
 * Where the gradient runs. Nothing while that depends on a size not measured yet; an upright or level one is known
 * at once, so that a darkened cover is dark in its first frame.
 */
export function getGradientLine({ start, end, angle, size }: Options) {
  const { width, height } = size;
  const isMeasured = width > 0 && height > 0;
  if (angle === undefined) {
    if (isMeasured) return { start, end, size };
    return start.x === end.x || start.y === end.y ? { start, end, size: { width: 1, height: 1 } } : undefined;
  }
  if (!isMeasured) return undefined;
  const radians = (angle * Math.PI) / 180;
  const radius = Math.hypot(width, height) / 2;
  const x = (radius * Math.cos(radians)) / width;
  const y = (radius * Math.sin(radians)) / height;
  return { start: { x: 0.5 - x, y: 0.5 - y }, end: { x: 0.5 + x, y: 0.5 + y }, size };
}

export type LinearGradientProps = {
  /** A number is written as eight hexadecimal digits. */
  colors: (string | number)[];
  /** From 0 to 1, one for each colour. */
  locations?: number[];
  /** Fractions of the box. */
  start?: GradientPoint;
  end?: GradientPoint;
  /** In degrees, clockwise from left to right; wins over `start` and `end`. */
  angle?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const styles = StyleSheet.create({ box: { overflow: "hidden" } });

const toColor = (color: string | number) =>
  typeof color === "number" ? `#${(color >>> 0).toString(16).padStart(8, "0")}` : color;

/** A box filled with a gradient, from top to bottom unless told otherwise. */
export default function LinearGradient({
  colors,
  locations,
  start = { x: 0.5, y: 0 },
  end = { x: 0.5, y: 1 },
  angle,
  style,
  children,
}: LinearGradientProps) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const line = getGradientLine({ start, end, angle, size });
  return (
    <View
      style={[styles.box, style]}
      onLayout={({ nativeEvent: { layout } }) => {
        if (layout.width !== size.width || layout.height !== size.height) {
          setSize({ width: layout.width, height: layout.height });
        }
      }}
    >
      {line && <GradientFill colors={colors.map(toColor)} locations={locations} {...line} />}
      {children}
    </View>
  );
}

/** Adds transparency to a colour of six hexadecimal digits, and more of it to one that lets light through already. */
export function getColorWithOpacity(color: string, opacity: number): string {
  const [, light, own] = /^rgba\((.+), ([\d.]+)\)$/.exec(color) ?? [];
  if (light) return `rgba(${light}, ${Number(own) * opacity})`;
  const alpha = Math.round(opacity * 255)
    .toString(16)
    .padStart(2, "0");
  return `#${color.replace("#", "")}${alpha}`;
}
