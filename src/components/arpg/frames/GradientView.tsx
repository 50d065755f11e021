import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { GradientFill } from "@/platform/GradientFill";

type Props = {
  colors: readonly string[];
  locations?: number[];
  /** Vertical, from bottom to top. */
  isVertical?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

// Straight gradients don't depend on the box's size, so it needn't be measured.
const ANY_SIZE = { width: 1, height: 1 };
const LEFT = { x: 0, y: 0 };

/** A view with a gradient background. */
export const GradientView = ({ colors, locations, isVertical = false, style, children }: Props) => (
  <View style={style}>
    <GradientFill
      colors={[...colors]}
      locations={locations}
      start={isVertical ? { x: 0, y: 1 } : LEFT}
      end={isVertical ? LEFT : { x: 1, y: 0 }}
      size={ANY_SIZE}
    />
    {children}
  </View>
);
