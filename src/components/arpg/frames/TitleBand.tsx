/*
 * Stacks a thin gradient line, the title row on its own gradient and a second line, with a diamond
 * on the middle of the upper line.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Diamond } from "./Diamond";
import { GradientView } from "./GradientView";

type Props = {
  innerColors: readonly string[];
  lineColors: readonly string[];
  diamondColor: string;
  /** Vertical padding. */
  padding?: number;
  /**
   * Comes after `padding`, so a `paddingVertical` given here wins.
   */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const styles = StyleSheet.create({
  box: { alignSelf: "stretch" },
  line: { height: 1 },
  diamond: { position: "absolute", top: -1.5, left: "50%", marginLeft: -2 },
  band: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 8 },
});

/** Highlighted title of a log card. */
export const TitleBand = ({ innerColors, lineColors, diamondColor, padding = 8, style, children }: Props) => (
  <View style={styles.box}>
    <GradientView colors={lineColors} style={styles.line} />
    <GradientView colors={innerColors} style={[styles.band, { paddingVertical: padding }, style]}>
      {children}
    </GradientView>
    <GradientView colors={lineColors} style={styles.line} />
    <Diamond color={diamondColor} style={styles.diamond} />
  </View>
);
