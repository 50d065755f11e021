import { Circle, Path } from "react-native-svg";
import { useColors } from "@/components/common/design/hooks/useColors";

type Props = {
  /** Colour of the disc; by default the frame's. */
  color?: string;
  /** Filled path. */
  sign?: string;
  /** Stroked path. */
  lines?: string;
  lineWidth?: number;
};

/** A disc with a sign, 16 by 15. */
export function Emblem({ color, sign, lines, lineWidth }: Props) {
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
