import { LinearGradient, type LinearGradientProps } from "expo-linear-gradient";
import { StyleSheet } from "react-native";

export type GradientPoint = { x: number; y: number };

/** Points are fractions of the size and may be outside of it. */
export type GradientFillProps = {
  colors: string[];
  locations?: number[];
  start: GradientPoint;
  end: GradientPoint;
  /** Only needed for diagonal gradients. */
  size: { width: number; height: number };
};

const styles = StyleSheet.create({ fill: { position: "absolute", top: 0, right: 0, bottom: 0, left: 0 } });

/** Fills its parent with a linear gradient. */
export function GradientFill({ colors, locations, start, end }: GradientFillProps) {
  return (
    <LinearGradient
      colors={colors as unknown as LinearGradientProps["colors"]}
      locations={locations as unknown as LinearGradientProps["locations"]}
      start={start}
      end={end}
      style={styles.fill}
      pointerEvents="none"
    />
  );
}
