import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Diamond } from "./Diamond";
import { Glow } from "./Glow";

type Props = {
  /** Of the band and of the lines above and below it. */
  innerColors: readonly string[];
  lineColors: readonly string[];
  diamondColor: string;
  /** Above and below what it holds. */
  padding?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const styles = StyleSheet.create({
  box: { alignSelf: "stretch" },
  line: { height: 1 },
  diamond: { position: "absolute", top: -1.5, left: "50%", marginLeft: -2 },
  band: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 8 },
});

/** What a card of the log says first: a lit band between two lines. */
export const TitleBand = ({ innerColors, lineColors, diamondColor, padding = 8, style, children }: Props) => (
  <View style={styles.box}>
    <Glow colors={lineColors} style={styles.line} />
    <Glow colors={innerColors} style={[styles.band, { paddingVertical: padding }, style]}>
      {children}
    </Glow>
    <Glow colors={lineColors} style={styles.line} />
    <Diamond color={diamondColor} style={styles.diamond} />
  </View>
);
