/*
 * Draws the small pointer of a tooltip as a rotated square inside an absolutely placed box. The
 * box is pinned to one edge of its parent and sticks out by `CARET_OFFSET`; a second pair of
 * offsets places it along that edge.
 */
import { StyleSheet, View, type ViewStyle } from "react-native";
import {
  CARET_EDGE_OFFSET,
  CARET_OFFSET,
  CARET_SIZE,
  type CaretAlignment,
  type CaretDirection,
} from "./constants";

const styles = StyleSheet.create({
  box: { position: "absolute", alignItems: "center", justifyContent: "center" },
  square: { width: CARET_SIZE, height: CARET_SIZE, borderRadius: 2, transform: [{ rotate: "45deg" }] },
});

/**
 * With both sides at 0 the box spans the edge and its `alignItems` centres the square.
 */
const ALIGNMENT: Record<CaretAlignment, ViewStyle> = {
  start: { left: CARET_EDGE_OFFSET },
  center: { left: 0, right: 0 },
  end: { right: CARET_EDGE_OFFSET },
};

type Props = { direction: CaretDirection; backgroundColor: string; alignment?: CaretAlignment };

/** A square on its corner, half hidden behind the bubble. */
export function Caret({ direction, backgroundColor, alignment = "center" }: Props) {
  const isBeside = direction === "left" || direction === "right";
  // On a left or right edge the box spans the full height, and `alignment` has no effect.
  const along = isBeside ? { top: 0, bottom: 0 } : ALIGNMENT[alignment];
  return (
    <View style={[styles.box, { [direction]: -CARET_OFFSET }, along]}>
      <View style={[styles.square, { backgroundColor }]} />
    </View>
  );
}
