/*
 * Fills the top and bottom slots of `BoxFrame` with wings, an emblem, an arc and rays, and passes
 * the remaining props on to the frame. The shapes use coordinates around the centre of their edge.
 */
import type { ReactNode } from "react";
import { Circle, G, Path } from "react-native-svg";
import { BoxFrame, type BoxFrameProps } from "./BoxFrame";
import { getDiamond } from "./getDiamond";
import { JudgeTopDecoration } from "./JudgeTopDecoration";

/**
 * The emblem is moved by half its size, (-8, -7.5), so that its centre lands on the edge.
 */
type Props = BoxFrameProps & {
  /** SVG shapes of 16 by 15. */
  TopCenterDecorationSvg?: ReactNode;
};

/**
 * Covers the right side only; the same path is drawn again with x negated for the left.
 */
const WING = `M9.5 1.6L12.2 3.3L9.5 5Z M13.8 2.3H19.2V3.6H16.4V4.9H13.8Z${getDiamond(21.5, 3, 1.4)}M24.9 0H27.2L25 4.9H23.4Z`;
const RAYS = "M0 -11.5L1.6 -8.5H-1.6Z M9.5 -2L6.5 -3.6V-0.4Z M-9.5 -2L-6.5 -3.6V-0.4Z";

/** A framed box with an emblem on its top edge. */
export const ARPGBoxBubble = ({
  color,
  TopCenterDecorationSvg = <JudgeTopDecoration />,
  ...props
}: Props) => (
  <BoxFrame
    {...props}
    color={color}
    top={
      <>
        <Path d="M-3 10H3L0 14Z" fill={color} />
        <Path d={WING} fill={color} />
        <Path d={WING} fill={color} transform="scale(-1 1)" />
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
