/*
 * Draws the plate that shows which 2d10 result a check needs. The frame width fixes the plate's
 * width, and from that come the six-sided outline and the transform that copies the left ornaments
 * to the right end. The SVG is positioned absolutely, so the gradient band with the icon and text
 * fills the same box and paints over it.
 */
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { GradientView } from "@/components/arpg/frames/GradientView";
import { getDiamond } from "@/components/arpg/frames/getDiamond";
import { Typo } from "@/components/common/design/Typo";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { ARPG_COLOR } from "@/features/arpg/colors";
import { CheckIcon } from "./CheckIcon";

/**
 * The band sets stops at 0.1, 0.5 and 0.9, so linearGradientColors needs three entries. The value
 * of color also picks the icon: strict equality with ARPG_COLOR.GRAY gives "dice-death".
 */
type Props = { requiredDice: number; color: string; linearGradientColors: readonly string[] };

const HEIGHT = 48;
/** Horizontal margins of the log and the card. */
const MARGINS = 72;
const TIP = 7.5;
const SHOULDER = 31.5;

const styles = StyleSheet.create({
  plate: { height: HEIGHT, alignSelf: "center" },
  art: { position: "absolute" },
  band: { flex: 1, flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 8 },
});

// Ornaments of the left end; the right end mirrors them.
const END = getDiamond(TIP, 24, 3.46);
const RING = getDiamond(TIP, 24, 6.75);
/**
 * Starts with its own M command, so it can be appended to RING and drawn as one path.
 */
const STROKES = "M12 15.500L22.500 5H30M12 32.500L22.500 43H30";

export function ARPGRequiredDice({ requiredDice, color, linearGradientColors }: Props) {
  const width = useWindowFrame().width - MARGINS;
  const right = width - TIP;
  // The 0.5 inset at top and bottom keeps the 1-wide stroke inside the 48 height. A frame 375 wide
  // gives width 303, shoulders at 31.5 and 271.5, and tips at 7.5 and 295.5.
  const outline = `M${TIP} 24L${SHOULDER} 0.500H${width - SHOULDER}L${right} 24L${width - SHOULDER} 47.500H${SHOULDER}Z`;
  const line = { fill: "none", stroke: color, strokeWidth: 1 };
  // Maps x to width - x, so with width 303 the tip at 7.5 lands on 295.5, which equals right.
  const mirrored = `translate(${width} 0) scale(-1 1)`;
  return (
    <View style={[styles.plate, { width }]}>
      <Svg width={width} height={HEIGHT} style={styles.art}>
        <Path d={outline} {...line} />
        <Path d={RING + STROKES} {...line} />
        <Path d={RING + STROKES} {...line} transform={mirrored} />
        <Path d={END} fill={color} />
        <Path d={END} fill={color} transform={mirrored} />
      </Svg>
      <GradientView colors={linearGradientColors} locations={[0.1, 0.5, 0.9]} style={styles.band}>
        <CheckIcon name={color === ARPG_COLOR.GRAY ? "dice-death" : "dice"} />
        <Typo size="lg" leading="none" weight="semibold">
          2d10 필요 결과: {requiredDice}
        </Typo>
      </GradientView>
    </View>
  );
}
