/*
 * Puts an arrow on the edge of a tooltip bubble by splitting the position into a side, which sets
 * rotation and overhang, and a corner, which sets the place along that side.
 */
import { StyleSheet, View, type ViewStyle } from "react-native";
import type { ColorValue } from "@/components/common/design/utils/resolveColorValue";
import { TooltipArrow } from "./TooltipArrow";

/** Where the pointer sits on the bubble; it points away from it. */
export type TooltipPosition =
  | "bottom-left"
  | "bottom-right"
  | "bottom-center"
  | "top-left"
  | "top-right"
  | "top-center"
  | "left"
  | "right";

const OUTSIDE = -5;
const ARROW_SIZE = 20;
/**
 * The arrow is drawn pointing down, so bottom needs no entry and stays unrotated.
 */
const ROTATION: Record<string, string> = { top: "180deg", left: "90deg", right: "-90deg" };
const styles = StyleSheet.create({ box: { position: "absolute" } });

type Props = {
  color: ColorValue;
  tipSize?: number;
  position: TooltipPosition;
  containerSize: { width: number; height: number };
};

export function TooltipPointer({ color, tipSize = 10, position, containerSize }: Props) {
  const [side = "", corner] = position.split("-");
  const rotate = ROTATION[side];
  // "bottom-left" ends as bottom -5 and left 10. "left" has no corner, so on a bubble 40 high it
  // ends as left -5 and top (40 - 10) / 2 = 15.
  const place: ViewStyle = { [side]: OUTSIDE };
  if (!corner) place.top = (containerSize.height - tipSize) / 2;
  else if (corner === "center") place.left = (containerSize.width - tipSize) / 2;
  else Object.assign(place, { [corner]: tipSize });
  return (
    <View style={[styles.box, place, rotate !== undefined && { transform: [{ rotate }] }]}>
      <TooltipArrow color={color} size={ARROW_SIZE} />
    </View>
  );
}
