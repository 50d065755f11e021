/*
 * Draws the log's framed boxes. Two of the exported bubbles fill the edge slots of a shared
 * bordered frame, and the third puts its own strips on a box without side borders. All their edge
 * decoration goes through `Ornament`, an SVG strip whose origin is the centre of the edge. Widths
 * come from the window rather than from measuring, so a bubble has to fill the log's width for its
 * corners to line up.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Svg, { Circle, G, Path } from "react-native-svg";
import { useColors } from "@/components/common/design/hooks/useColors";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { JudgeTopDecoration } from "./emblems";

/** SVG path of a diamond around a point; `width` and `height` are half its size. */
export const getDiamond = (x: number, y: number, width: number, height = width) =>
  `M${x} ${y - height}L${x + width} ${y}L${x} ${y + height}L${x - width} ${y}Z`;

/**
 * Taken off on both sides: a window 375 wide leaves cards of 335.
 */
const LOG_MARGIN = 20;

/** Width of the log's cards. */
const useLogWidth = () => useWindowFrame().width - 2 * LOG_MARGIN;

type OrnamentProps = {
  edge: "top" | "bottom";
  /** How far it extends beyond the frame. */
  out: number;
  /**
   * Whatever `out` doesn't use reaches into the box: 28 with an `out` of 9 leaves 19 inside.
   */
  height: number;
  /** The frame has side borders. */
  hasSideBorders?: boolean;
  /** SVG shapes; the origin is the centre of the edge. */
  children: ReactNode;
};

/**
 * The strip overlaps the content, so it lets touches pass through.
 */
const ornamentStyles = StyleSheet.create({ strip: { position: "absolute", pointerEvents: "none" } });

/** SVG ornaments along an edge of a frame. */
function Ornament({ edge, out, height, hasSideBorders = false, children }: OrnamentProps) {
  const width = useLogWidth();
  // Puts y = 0 on the middle of the 1 wide border, which is where the extra 0.5 comes from. A top
  // strip with `out` 9 and height 28 spans -8.5 to 19.5; a bottom one with `out` 4 and height 18
  // spans -14.5 to 3.5.
  const start = edge === "top" ? 0.5 - out : out - height - 0.5;
  // Absolute positions count from inside the border, so a frame with side borders needs a left of
  // -1 for the strip to start at its outer edge.
  return (
    <Svg
      width={width}
      height={height}
      viewBox={`${-width / 2} ${start} ${width} ${height}`}
      style={[ornamentStyles.strip, { left: hasSideBorders ? -1 : 0, [edge]: -out }]}
    >
      {children}
    </Svg>
  );
}

type BubbleProps = {
  color: string;
  /**
   * Without it the frame sets no background.
   */
  bgColor?: ColorToken;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * Both slots are painted after the corner brackets in the same strip, so they share its
 * coordinates and cover the brackets where they overlap.
 */
type BoxFrameProps = BubbleProps & {
  /** SVG ornaments in the middle of the edges. */
  top: ReactNode;
  bottom: ReactNode;
};

/**
 * Serves as the SVG's size and for centring, and has to match the notch path, which is 5 wide and
 * 31 high.
 */
const NOTCH = { width: 5, height: 31 };
const boxFrameStyles = StyleSheet.create({
  box: { borderWidth: 1 },
  notch: { position: "absolute", top: "50%", marginTop: -NOTCH.height / 2, pointerEvents: "none" },
  left: { left: -1 },
  right: { right: -1, transform: [{ scaleX: -1 }] },
});

function BoxFrame({ color, bgColor, style, top, bottom, children }: BoxFrameProps) {
  const { colors } = useColors();
  // Distance from the centre of an edge to its corner. Each bracket starts 3 in from the corner
  // and is 7 long; the bottom ones negate y, so they also point into the box.
  const half = useLogWidth() / 2;
  const bracket = { fill: "none", stroke: color, strokeWidth: 1 };
  const notch = <Path d="M0 0L5 15.5L0 31Z" fill={color} />;
  return (
    <View
      style={[
        boxFrameStyles.box,
        { borderColor: color },
        bgColor && { backgroundColor: colors[bgColor] },
        style,
      ]}
    >
      <Svg {...NOTCH} style={[boxFrameStyles.notch, boxFrameStyles.left]}>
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
      <Svg {...NOTCH} style={[boxFrameStyles.notch, boxFrameStyles.right]}>
        {notch}
      </Svg>
    </View>
  );
}

type ARPGBoxBubbleProps = BubbleProps & {
  /** SVG shapes of 16 by 15. */
  TopCenterDecorationSvg?: ReactNode;
};

/**
 * Holds the right wing only; drawing it again with x negated gives the left one, so both sides
 * stay symmetrical.
 */
const BOX_WING = `M9.5 1.6L12.2 3.3L9.5 5Z M13.8 2.3H19.2V3.6H16.4V4.9H13.8Z${getDiamond(21.5, 3, 1.4)}M24.9 0H27.2L25 4.9H23.4Z`;
/**
 * Three triangles pointing up, right and left around the arc. Negative y lies inside the box at
 * the bottom edge.
 */
const RAYS = "M0 -11.5L1.6 -8.5H-1.6Z M9.5 -2L6.5 -3.6V-0.4Z M-9.5 -2L-6.5 -3.6V-0.4Z";

/** A framed box with an emblem on its top edge. */
export const ARPGBoxBubble = ({
  color,
  TopCenterDecorationSvg = <JudgeTopDecoration />,
  ...props
}: ARPGBoxBubbleProps) => (
  <BoxFrame
    {...props}
    color={color}
    top={
      <>
        <Path d="M-3 10H3L0 14Z" fill={color} />
        <Path d={BOX_WING} fill={color} />
        <Path d={BOX_WING} fill={color} transform="scale(-1 1)" />
        <G transform="translate(-8 -7.5)" fill={color}>
          {TopCenterDecorationSvg}
        </G>
      </>
    }
    bottom={
      <>
        <Path d="M-5 0A5 5 0 0 1 5 0" fill="none" stroke={color} strokeWidth={1} />
        <Circle cx={0} cy={-1.6} r={1.6} fill={color} />
        <Path d={RAYS} fill={color} />
      </>
    }
  />
);

type ARPGLineBubbleProps = {
  color: string;
  /**
   * Required here, because the colour is looked up without a check for a missing token.
   */
  bgColor: ColorToken;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * The centre ornament has its full size from this width on and shrinks below it, for example to
 * 0.8 at 268.
 */
const DESIGN_WIDTH = 335;
const lineBubbleStyles = StyleSheet.create({ box: { borderTopWidth: 1, borderBottomWidth: 1 } });
const LINE_WING = `M13 0L18 -2.5V2.5ZM21 -0.5H27V0.5H21Z${getDiamond(32, 0, 2.2)}`;

/** A box with decorated lines at its top and bottom, for narration and interventions. */
export function ARPGLineBubble({ color, bgColor, style, children }: ARPGLineBubbleProps) {
  const { colors } = useColors();
  const width = useLogWidth();
  // Half the diamond's width is taken off, so its outer tip touches the strip's end instead of
  // being cut.
  const end = width / 2 - 2.8;
  // Drawn outside the scaled group; scaling would pull the diamonds away from the corners.
  const corners = getDiamond(-end, 0, 2.8) + getDiamond(end, 0, 2.8);
  // In the centre the card-coloured diamond covers the middle of the largest one, and the smallest
  // goes on top, so their order matters.
  return (
    <View style={[lineBubbleStyles.box, { borderColor: color, backgroundColor: colors[bgColor] }, style]}>
      <Ornament edge="top" out={9} height={18}>
        <Path d={corners} fill={color} />
        <G transform={`scale(${Math.min(1, width / DESIGN_WIDTH)})`}>
          <Path d={LINE_WING} fill={color} />
          <Path d={LINE_WING} fill={color} transform="scale(-1 1)" />
          <Path d={getDiamond(0, 0, 8.5, 8)} fill={color} />
          <Path d={getDiamond(0, 0, 5.6, 5.2)} fill={colors.card} />
          <Path d={getDiamond(0, 0, 2.8, 2.6)} fill={color} />
        </G>
      </Ornament>
      <Ornament edge="bottom" out={3} height={6}>
        <Path d={corners + getDiamond(0, 0, 2.8)} fill={color} />
      </Ornament>
      {children}
    </View>
  );
}

/**
 * Cuts off what extends beyond the box, including the outer part of the rings on its edges.
 */
const changeResultBubbleStyles = StyleSheet.create({ clipped: { overflow: "hidden" } });

export function ARPGChangeResultBubble({ color, style, ...props }: BubbleProps) {
  // Circles without a centre sit at the origin, the middle of the edge, so the same element fits
  // both the top and the bottom.
  const ring = (
    <>
      <Circle r={4} fill="none" stroke={color} strokeWidth={1} />
      <Circle r={2} fill={color} />
    </>
  );
  // The caller's style follows the clipping and can therefore undo it.
  return (
    <BoxFrame
      {...props}
      color={color}
      style={[changeResultBubbleStyles.clipped, style]}
      top={ring}
      bottom={ring}
    />
  );
}
