import { type ReactNode, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { GradientFillProps, GradientPoint } from "@/platform/GradientFill";
import { GradientFill } from "@/platform/GradientFill";

type Options = { start: GradientPoint; end: GradientPoint; angle?: number } & Pick<GradientFillProps, "size">;

/** Undefined until the box is measured, unless the gradient is vertical or horizontal. */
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
  /** Numbers are 0xRRGGBBAA. */
  colors: (string | number)[];
  /** From 0 to 1, one per colour. */
  locations?: number[];
  /** As fractions of the box. */
  start?: GradientPoint;
  end?: GradientPoint;
  /** Degrees clockwise from left to right; overrides `start` and `end`. */
  angle?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const styles = StyleSheet.create({ box: { overflow: "hidden" } });

const toColor = (color: string | number) =>
  typeof color === "number" ? `#${(color >>> 0).toString(16).padStart(8, "0")}` : color;

/** Vertical by default. */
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

/** Multiplies the alpha of a colour that already has one. */
export function getColorWithOpacity(color: string, opacity: number): string {
  const [, light, own] = /^rgba\((.+), ([\d.]+)\)$/.exec(color) ?? [];
  if (light) return `rgba(${light}, ${Number(own) * opacity})`;
  const alpha = Math.round(opacity * 255)
    .toString(16)
    .padStart(2, "0");
  return `#${color.replace("#", "")}${alpha}`;
}
