import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { GradientFill } from "@/platform/GradientFill";

type Props = {
  colors: readonly string[];
  locations?: number[];
  /** From bottom to top instead of from left to right. */
  rises?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

// A straight gradient is the same in a box of any size: nothing has to be measured.
const ANY_SIZE = { width: 1, height: 1 };
const LEFT = { x: 0, y: 0 };

/** A box with a gradient across it, as the log's cards are lit. */
export const Glow = ({ colors, locations, rises = false, style, children }: Props) => (
  <View style={style}>
    <GradientFill
      colors={[...colors]}
      locations={locations}
      start={rises ? { x: 0, y: 1 } : LEFT}
      end={rises ? LEFT : { x: 1, y: 0 }}
      size={ANY_SIZE}
    />
    {children}
  </View>
);
