/*
 * Draws two chevrons side by side, in a pair of theme colours chosen by the arrow's type.
 */
import Svg, { Path } from "react-native-svg";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ARPG_COLOR } from "@/features/arpg/colors";

export type DoubleColorArrowType = "blue" | "gray" | "red" | "yellow";

const CHEVRON = "M1 2L7 8L1 14H3L9 8L3 2Z";

/** Arrow between an old and a new value. */
export function DoubleColorArrow({ type }: { type: DoubleColorArrowType }) {
  const { colors } = useColors();
  // Blue repeats one colour, so that arrow looks uniform; the other types have two tones.
  const [first, second] = {
    blue: [colors.blue, colors.blue],
    gray: [colors.lineGray1, colors.lineGray2],
    red: [colors.brandStroke, ARPG_COLOR.CREATOR_RED],
    yellow: [colors.yellowStroke, colors.yellow],
  }[type];
  // The second chevron is shifted by 4.9 and ends at 13.9, within the width of 17.
  return (
    <Svg width={17} height={16}>
      <Path d={CHEVRON} fill={first} />
      <Path d={CHEVRON} fill={second} transform="translate(4.9 0)" />
    </Svg>
  );
}
