/*
 * Lays a vertical gradient, from transparent to dark, over the lower half of its parent. It is
 * positioned absolutely, so it takes no space in the layout and covers siblings rendered before
 * it.
 */
import { StyleSheet, View } from "react-native";
import { getColorWithOpacity } from "@/components/common/visuals/LinearGradient";
import { GradientFill } from "@/platform/GradientFill";

const DARK = "#141413";
/**
 * With the view's opacity of 0.8, the darkest part reaches 0.72 × 0.8 = 0.576.
 */
const COLORS = [getColorWithOpacity(DARK, 0), getColorWithOpacity(DARK, 0.72)];
const STOPS = [0.024, 0.7072];
const DOWNWARDS = { start: { x: 0.5, y: 0 }, end: { x: 0.5, y: 1 }, size: { width: 1, height: 1 } };

const styles = StyleSheet.create({
  shade: { position: "absolute", right: 0, bottom: -1, left: 0, height: "50%", opacity: 0.8 },
});

/** Darkens the lower half of a cover, so that its rank can be read. */
export const CharacterRankingDim = () => (
  <View style={styles.shade}>
    <GradientFill colors={COLORS} locations={STOPS} {...DOWNWARDS} />
  </View>
);
