/*
 * Draws a box with borders only at the top and bottom and lays an ornament strip over each. The
 * corner diamonds follow the log's width, while the centre ornament keeps its size until the log
 * gets too narrow for it.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { G, Path } from "react-native-svg";
import { useColors } from "@/components/common/design/hooks/useColors";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { getDiamond } from "./getDiamond";
import { Ornament } from "./Ornament";
import { useLogWidth } from "./useLogWidth";

type Props = { color: string; bgColor: ColorToken; style?: StyleProp<ViewStyle>; children: ReactNode };

/**
 * Below this width the centre ornament shrinks in proportion: 268 gives a scale of 0.8. Wider logs
 * stay at 1.
 */
const DESIGN_WIDTH = 335;
const styles = StyleSheet.create({ box: { borderTopWidth: 1, borderBottomWidth: 1 } });
const WING = `M13 0L18 -2.5V2.5ZM21 -0.5H27V0.5H21Z${getDiamond(32, 0, 2.2)}`;

/** A box with decorated lines at its top and bottom, for narration and interventions. */
export function ARPGLineBubble({ color, bgColor, style, children }: Props) {
  const { colors } = useColors();
  const width = useLogWidth();
  // Moves the diamond in by half its width, so its tip ends at the strip's edge: at 335 the centre
  // is at 164.7 and the tip at 167.5.
  const end = width / 2 - 2.8;
  const corners = getDiamond(-end, 0, 2.8) + getDiamond(end, 0, 2.8);
  // The three centre diamonds are painted from large to small; another order would hide the inner
  // ones.
  return (
    <View style={[styles.box, { borderColor: color, backgroundColor: colors[bgColor] }, style]}>
      <Ornament edge="top" out={9} height={18}>
        <Path d={corners} fill={color} />
        <G transform={`scale(${Math.min(1, width / DESIGN_WIDTH)})`}>
          <Path d={WING} fill={color} />
          <Path d={WING} fill={color} transform="scale(-1 1)" />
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
