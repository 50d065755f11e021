/*
 * Draws the divider that announces a turn in the log: a tinted label between two accent lines,
 * with a thin rule filling the space on either side. The rule and the accent are each used twice,
 * which keeps the divider symmetrical.
 */
import { StyleSheet, View } from "react-native";
import { Diamond } from "@/components/arpg/frames/Diamond";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import { ARPG_BUBBLE_COLOR, ARPG_GRADIENT_COLORS } from "@/features/arpg/colors";

/**
 * Both points sit at mid-height, so colours change from left to right and not vertically.
 */
const HORIZONTAL = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };
const LABEL_COLORS = ["rgba(255, 68, 50, 0.00)", "rgba(255, 68, 50, 0.20)", "rgba(255, 68, 50, 0.00)"];
const styles = StyleSheet.create({
  side: { flex: 1, height: 1 },
  line: { height: 1, width: "100%" },
  diamond: { alignItems: "center", height: 0, zIndex: 1 },
  label: { paddingVertical: 8, paddingHorizontal: 32, alignItems: "center" },
});

/**
 * The diamond's row has no height, so it overlaps the line without pushing the label away, and
 * zIndex keeps it in front.
 */
const Accent = () => (
  <>
    <LinearGradient {...HORIZONTAL} colors={[...ARPG_GRADIENT_COLORS.RED.LINE]} style={styles.line} />
    <View style={styles.diamond}>
      <Diamond color={ARPG_BUBBLE_COLOR.RED} style={{ top: -2.5 }} />
    </View>
  </>
);

export function ARPGTurnCount({ turnCount }: { turnCount?: number }) {
  const { colors } = useColors();
  // One element placed twice; flex gives both sides an equal share of the free width.
  const side = <View style={[styles.side, { backgroundColor: colors.border }]} />;
  return (
    <HStack alignItems="center" gap={12}>
      {side}
      <View>
        <Accent />
        <LinearGradient {...HORIZONTAL} colors={LABEL_COLORS} style={styles.label}>
          <Typo size="lg" weight="semibold" fontColor="brandStroke">
            {turnCount}턴
          </Typo>
        </LinearGradient>
        <Accent />
      </View>
      {side}
    </HStack>
  );
}
