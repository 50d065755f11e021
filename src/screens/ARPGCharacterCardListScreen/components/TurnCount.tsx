/*
 * Draws a turn number on a faint band between bright hairlines, with a small diamond on the top
 * and bottom edges. The gradients are transparent at both ends, so the badge fades out sideways.
 */
import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import LinearGradient from "@/components/common/visuals/LinearGradient";

const BRIGHT = ["rgba(255, 255, 255, 0.00)", "#FFFFFF", "rgba(255, 255, 255, 0.00)"];
const FAINT = ["rgba(255, 255, 255, 0.00)", "rgba(255, 255, 255, 0.20)", "rgba(255, 255, 255, 0.00)"];
const HORIZONTAL = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };

/**
 * The diamond is centred by hand: (72 - 4) / 2 = 34. Changing the badge width means changing left
 * too.
 */
const styles = StyleSheet.create({
  badge: { width: 72, alignSelf: "center" },
  line: { height: 1 },
  band: { alignItems: "center", paddingHorizontal: 9, paddingVertical: 7 },
  diamond: {
    position: "absolute",
    left: 34,
    width: 4,
    height: 4,
    backgroundColor: "#FFFFFF",
    transform: [{ rotate: "45deg" }],
  },
});

/**
 * A missing count leaves just the suffix, while 0 is still printed. The offsets of -2 put half of
 * each 4 high diamond outside the badge.
 */
export const TurnCount = ({ turnCount }: { turnCount?: number }) => (
  <View style={styles.badge}>
    <LinearGradient colors={BRIGHT} {...HORIZONTAL} style={styles.line} />
    <LinearGradient colors={FAINT} {...HORIZONTAL} style={styles.line} />
    <LinearGradient colors={FAINT} {...HORIZONTAL} style={styles.band}>
      <Typo size="lg" leading="none" weight="semibold" fontColor="whiteAllMode" numberOfLines={1}>
        {`${turnCount ?? ""}턴`}
      </Typo>
    </LinearGradient>
    <LinearGradient colors={BRIGHT} {...HORIZONTAL} style={styles.line} />
    <View style={[styles.diamond, { top: -2 }]} />
    <View style={[styles.diamond, { bottom: -2 }]} />
  </View>
);
