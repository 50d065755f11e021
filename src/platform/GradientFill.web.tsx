import { StyleSheet, View, type ViewStyle } from "react-native";
import type { GradientFillProps } from "./GradientFill";

/** CSS gradients run through the centre of the box, so the stops are moved to match `start` and `end`. */
export function getCssGradient({ colors, locations, start, end, size }: GradientFillProps): string {
  const dx = (end.x - start.x) * size.width;
  const dy = (end.y - start.y) * size.height;
  const length = Math.hypot(dx, dy) || 1;
  const [ux, uy] = [dx / length, dy / length];
  const lineLength = Math.abs(size.width * ux) + Math.abs(size.height * uy) || 1;
  const first = ((start.x - 0.5) * size.width * ux + (start.y - 0.5) * size.height * uy) / lineLength + 0.5;
  const stops = colors.map((color, index) => {
    const location = locations?.[index] ?? index / Math.max(1, colors.length - 1);
    return `${color} ${round((first + (location * length) / lineLength) * 100)}%`;
  });
  return `linear-gradient(${round((Math.atan2(uy, ux) * 180) / Math.PI + 90)}deg, ${stops.join(", ")})`;
}

const round = (value: number) => Math.round(value * 1000) / 1000;

const styles = StyleSheet.create({
  fill: { position: "absolute", top: 0, right: 0, bottom: 0, left: 0, pointerEvents: "none" },
});

/** Fills its parent with a linear gradient. */
export function GradientFill(props: GradientFillProps) {
  return <View style={[styles.fill, { backgroundImage: getCssGradient(props) } as ViewStyle]} />;
}
