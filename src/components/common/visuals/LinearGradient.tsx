import { type ReactNode, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { GradientFill } from "@/platform/GradientFill";
import type { GradientPoint } from "@/platform/gradientFillProps";
import { getGradientLine } from "./gradient/getGradientLine";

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
