/*
 * Draws a faint highlight line, 80 wide and 2 high, centred on the top edge of a tile.
 */
import { StyleSheet } from "react-native";
import { GradientView } from "@/components/arpg/frames/GradientView";

const WIDTH = 80;
const CLEAR = "rgba(255, 255, 255, 0)";
const styles = StyleSheet.create({
  line: { position: "absolute", top: 0, width: WIDTH, height: 2, opacity: 0.2 },
});

/**
 * Clear ends make the line fade out. A tile 161.5 wide puts it at (161.5 - 80) / 2 = 40.75.
 */
export const TopLinearGradient = ({ itemWidth }: { itemWidth: number }) => (
  <GradientView
    colors={[CLEAR, "#FFFFFF", CLEAR]}
    locations={[0, 0.492063, 1]}
    style={[styles.line, { left: (itemWidth - WIDTH) / 2 }]}
  />
);
