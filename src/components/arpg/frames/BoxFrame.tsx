/*
 * Draws a bordered box with brackets in its corners, a notch halfway up each side, and the
 * caller's shapes on the top and bottom edges. The corners are computed from the log's width
 * rather than measured, so the box has to be as wide as the log's cards for the brackets to fit.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Svg, { Path } from "react-native-svg";
import { useColors } from "@/components/common/design/hooks/useColors";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { Ornament } from "./Ornament";
import { useLogWidth } from "./useLogWidth";

export type BoxFrameProps = {
  color: string;
  bgColor?: ColorToken;
  /**
   * Merged last, so it can override the border and the background.
   */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

type Props = BoxFrameProps & {
  /** SVG ornaments in the middle of the edges. */
  top: ReactNode;
  bottom: ReactNode;
};

const NOTCH = { width: 5, height: 31 };
/**
 * Absolute children are placed inside the border, so -1 moves the notches onto it. Half the height
 * as negative margin centres them vertically.
 */
const styles = StyleSheet.create({
  box: { borderWidth: 1 },
  notch: { position: "absolute", top: "50%", marginTop: -NOTCH.height / 2, pointerEvents: "none" },
  left: { left: -1 },
  right: { right: -1, transform: [{ scaleX: -1 }] },
});

export function BoxFrame({ color, bgColor, style, top, bottom, children }: Props) {
  const { colors } = useColors();
  // At a log width of 335 this is 167.5, and the left bracket runs from -164.5 to -157.5.
  const half = useLogWidth() / 2;
  const bracket = { fill: "none", stroke: color, strokeWidth: 1 };
  const notch = <Path d="M0 0L5 15.5L0 31Z" fill={color} />;
  return (
    <View
      style={[styles.box, { borderColor: color }, bgColor && { backgroundColor: colors[bgColor] }, style]}
    >
      <Svg {...NOTCH} style={[styles.notch, styles.left]}>
        {notch}
      </Svg>
      <Ornament edge="top" out={9} height={28} hasSideBorders>
        <Path d={`M${3 - half} 10V3H${10 - half}Z M${half - 3} 10V3H${half - 10}Z`} {...bracket} />
        {top}
      </Ornament>
      {children}
      <Ornament edge="bottom" out={4} height={18} hasSideBorders>
        <Path d={`M${3 - half} -10V-3H${10 - half}Z M${half - 3} -10V-3H${half - 10}Z`} {...bracket} />
        {bottom}
      </Ornament>
      <Svg {...NOTCH} style={[styles.notch, styles.right]}>
        {notch}
      </Svg>
    </View>
  );
}
