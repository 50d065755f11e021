/*
 * Draws small disc badges as bare SVG shapes. Each exported component hands path strings, and
 * mostly a colour, to the shared Emblem, which paints a disc and then the paths over it in the
 * theme's card colour. There is no Svg root here, so the badges have to be rendered inside one.
 */
import { Circle, Path } from "react-native-svg";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ARPG_BUBBLE_COLOR } from "@/features/arpg/colors";

type Props = {
  /** Colour of the disc; by default the frame's. */
  color?: string;
  /** Filled path. */
  sign?: string;
  /** Stroked path. */
  lines?: string;
  /**
   * Only matters together with `lines`; it is in the same units as the path.
   */
  lineWidth?: number;
};

/** A disc with a sign, 16 by 15. */
function Emblem({ color, sign, lines, lineWidth }: Props) {
  // The signs use the theme's card colour, so they follow a change of theme while the disc keeps
  // the colour it was given.
  const { colors } = useColors();
  return (
    <>
      <Circle cx={8} cy={7.6} r={7.1} fill={color} />
      {sign && <Path d={sign} fill={colors.card} fillRule="evenodd" />}
      {lines && (
        <Path d={lines} fill="none" stroke={colors.card} strokeWidth={lineWidth} strokeLinecap="round" />
      )}
    </>
  );
}

/**
 * The small triangle lies inside the diamond, so the even-odd rule leaves it open and the disc
 * shows through.
 */
export const JudgeTopDecoration = () => <Emblem sign="M8 3.4L12.2 7.6L8 11.8L3.8 7.6ZM8 4.9L6 7.1H10Z" />;

export const ChangedJudgeResultTopDecoration = () => (
  <Emblem
    color={ARPG_BUBBLE_COLOR.YELLOW}
    sign="M8 3.4Q8.8 6.8 12.2 7.6Q8.8 8.4 8 11.8Q7.2 8.4 3.8 7.6Q7.2 6.8 8 3.4Z"
  />
);

/**
 * The cross in `lines` starts and ends inside the four small diamonds, so it joins them without
 * gaps.
 */
export const DeathResistanceTopDecoration = () => (
  <Emblem
    color={ARPG_BUBBLE_COLOR.YELLOW}
    sign="M8 2.5L9.5 4L8 5.5L6.5 4ZM8 9.7L9.5 11.2L8 12.7L6.5 11.2ZM4.4 6.1L5.9 7.6L4.4 9.1L2.9 7.6ZM11.6 6.1L13.1 7.6L11.6 9.1L10.1 7.6Z"
    lines="M8 4.8V10.4M5.2 7.6H10.8"
    lineWidth={1.3}
  />
);

export const DeathTopDecoration = () => (
  <Emblem
    color={ARPG_BUBBLE_COLOR.GRAY}
    sign="M5 10V6A3 3 0 0 1 11 6V10ZM7.5 4.8V5.9H6.5V6.8H7.5V8.8H8.5V6.8H9.5V5.9H8.5V4.8ZM4 10.7H12V11.9H4Z"
  />
);

export const EncounterUpdateTopDecoration = () => (
  <Emblem
    color={ARPG_BUBBLE_COLOR.YELLOW}
    sign="M3.6 4.7L5.8 6.4L8 3.3L10.2 6.4L12.4 4.7L11.7 9.4H4.3ZM8 6.2L7 7.5L8 8.8L9 7.5ZM4.3 10.3H11.7V11.5H4.3Z"
  />
);

/**
 * Nested outlines alternate under the even-odd rule: the lens is filled, the circle of radius 2 is
 * a hole, and the circle of radius 1 is filled again.
 */
export const LevelUpdateTopDecoration = () => (
  <Emblem
    color={ARPG_BUBBLE_COLOR.YELLOW}
    sign="M3 8.7C4.6 6.5 6.2 5.7 8 5.7S11.4 6.5 13 8.7C11.4 10.9 9.8 11.7 8 11.7S4.6 10.9 3 8.7ZM8 6.7A2 2 0 1 0 8 10.7 2 2 0 1 0 8 6.7ZM8 7.7A1 1 0 1 1 8 9.7 1 1 0 1 1 8 7.7Z"
    lines="M8 2.6V4.1M5 3.3L5.6 4.6M11 3.3L10.4 4.6"
    lineWidth={0.9}
  />
);

export const ReturnByDeathTopDecoration = () => (
  <Emblem
    color={ARPG_BUBBLE_COLOR.RED}
    sign="M8 3A4.6 4.6 0 1 1 8 12.2A4.6 4.6 0 1 1 8 3ZM7.5 4.3V7.9L10.2 9.9L10.8 9.1L8.5 7.4V4.3Z"
  />
);
