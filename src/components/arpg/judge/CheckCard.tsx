/*
 * Builds the visual parts of a dice check: the card itself, its required-dice plate, the rows of
 * summands, and the icon, difficulty text and background picture that other cards reuse. CheckCard
 * turns a colour key into concrete colours and hands them down to the frame, the gradient panel,
 * the plate and the arrows. Nothing here adds up the summands, so the caller must pass a total
 * that agrees with them. The parts hold no state and follow their props and the window frame's
 * width.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { ARPGBoxBubble, getDiamond } from "@/components/arpg/frames/bubbles";
import { DoubleColorArrow, type DoubleColorArrowType } from "@/components/arpg/frames/DoubleColorArrow";
import { GradientView } from "@/components/arpg/frames/gradients";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { ARPG_BUBBLE_COLOR, ARPG_COLOR, ARPG_GRADIENT_COLORS } from "@/features/arpg/colors";
import { getARPGPictureUrl } from "@/features/arpg/pictures";

/**
 * The name goes straight into the picture path, so each member of the union has to match a file
 * name: "dice-death" asks for /tavio/arpg/check/dice-death.webp.
 */
export const CheckIcon = ({ name }: { name: "changed" | "dice" | "dice-death" | "failure" | "success" }) => (
  <Image uri={getARPGPictureUrl(`/tavio/arpg/check/${name}.webp`)} width={36} height={36} />
);

type ARPGRequiredDiceProps = { requiredDice: number; color: string; linearGradientColors: readonly string[] };

const HEIGHT = 48;
/** Horizontal margins of the log and the card. */
const MARGINS = 72;
/**
 * The outline's left point and the centre of both diamonds share this x; changing it moves them
 * together.
 */
const TIP = 7.5;
/**
 * The slanted edges end here. STROKES has its coordinates written out, so it doesn't follow a
 * change of this value.
 */
const SHOULDER = 31.5;

const requiredDiceStyles = StyleSheet.create({
  plate: { height: HEIGHT, alignSelf: "center" },
  art: { position: "absolute" },
  band: { flex: 1, flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 8 },
});

// Ornaments of the left end; the right end mirrors them.
const END = getDiamond(TIP, 24, 3.46);
const RING = getDiamond(TIP, 24, 6.75);
/**
 * Two separate strokes, mirrored about the plate's middle at y 24: 15.5 pairs with 32.5, and 5
 * with 43.
 */
const STROKES = "M12 15.500L22.500 5H30M12 32.500L22.500 43H30";

export function ARPGRequiredDice({ requiredDice, color, linearGradientColors }: ARPGRequiredDiceProps) {
  // The width is computed instead of left to layout because the SVG path needs it as a number.
  const width = useWindowFrame().width - MARGINS;
  const right = width - TIP;
  // Runs clockwise from the left tip; Z closes the lower left edge. The horizontal edges take up
  // whatever width is left between the shoulders.
  const outline = `M${TIP} 24L${SHOULDER} 0.500H${width - SHOULDER}L${right} 24L${width - SHOULDER} 47.500H${SHOULDER}Z`;
  const line = { fill: "none", stroke: color, strokeWidth: 1 };
  // SVG applies the list from right to left: the flip comes first, then the shift back into view.
  const mirrored = `translate(${width} 0) scale(-1 1)`;
  return (
    <View style={[requiredDiceStyles.plate, { width }]}>
      <Svg width={width} height={HEIGHT} style={requiredDiceStyles.art}>
        <Path d={outline} {...line} />
        <Path d={RING + STROKES} {...line} />
        <Path d={RING + STROKES} {...line} transform={mirrored} />
        <Path d={END} fill={color} />
        <Path d={END} fill={color} transform={mirrored} />
      </Svg>
      <GradientView colors={linearGradientColors} locations={[0.1, 0.5, 0.9]} style={requiredDiceStyles.band}>
        <CheckIcon name={color === ARPG_COLOR.GRAY ? "dice-death" : "dice"} />
        <Typo size="lg" leading="none" weight="semibold">
          2d10 필요 결과: {requiredDice}
        </Typo>
      </GradientView>
    </View>
  );
}

/**
 * Each row is centred on its own, so these fixed widths are what line up the arrows and the
 * right-aligned numbers from row to row.
 */
const judgeItemStyles = StyleSheet.create({
  label: { width: 200 },
  value: { width: 40, textAlign: "right" },
});

/**
 * Prints the value as it comes: a negative summand keeps its minus sign and a zero still gets a
 * row.
 */
const ARPGJudgeItem = ({
  label,
  value,
  type,
}: {
  label: string;
  value: number;
  type: DoubleColorArrowType;
}) => (
  <HStack alignItems="center" justifyContent="center">
    <Typo size="sm" fontColor="lineGray1" style={judgeItemStyles.label}>
      {label}
    </Typo>
    <DoubleColorArrow type={type} />
    <Typo size="sm" weight="medium" style={judgeItemStyles.value}>
      {value}
    </Typo>
  </HStack>
);

/**
 * Rows are keyed by their position in terms, so two summands may share a label. A requiredDice
 * that is NaN at run time is shown as 0.
 */
type Props = {
  color: "GRAY" | "RED";
  title: ReactNode;
  requiredDice: number;
  /** Summands of `requiredDice`. */
  terms: [label: string, value: number][];
  /**
   * Rendered before the panel, while children come after it; siblings that overlap paint in that
   * order.
   */
  Background?: ReactNode;
  children?: ReactNode;
};

const styles = StyleSheet.create({
  panel: { alignItems: "center", gap: 16, paddingTop: 28, paddingBottom: 24 },
});

/** The required dice result and its summands. */
export function CheckCard({ color, title, requiredDice, terms, Background, children }: Props) {
  // Used for the frame and passed to the plate, which compares it with ARPG_COLOR.GRAY to choose
  // its icon.
  const bubbleColor = ARPG_BUBBLE_COLOR[color];
  // The panel takes this pair in reverse order. The plate gets clear on both sides of the bubble
  // colour, so the bubble colour sits at the 0.5 stop.
  const [clear, glow] = ARPG_GRADIENT_COLORS[color].OUTER;
  return (
    <ARPGBoxBubble color={bubbleColor}>
      {Background}
      <GradientView isVertical colors={[glow, clear]} style={styles.panel}>
        {title}
        <ARPGRequiredDice
          requiredDice={requiredDice || 0}
          color={bubbleColor}
          linearGradientColors={[clear, bubbleColor, clear]}
        />
        <VStack alignItems="center" gap={4}>
          {terms.map(([label, value], index) => (
            <ARPGJudgeItem key={index} label={label} value={value} type={color === "RED" ? "red" : "gray"} />
          ))}
        </VStack>
      </GradientView>
      {children}
    </ARPGBoxBubble>
  );
}

/**
 * The default covers a missing difficulty, which prints as empty brackets, "[난이도: ]", instead of
 * "undefined".
 */
export const Difficulty = ({ name, difficulty = "" }: { name: string; difficulty?: string }) => (
  <Typo weight="medium">
    {name}{" "}
    <Typo weight="medium" fontColor="lineGray1">
      [난이도: {difficulty}]
    </Typo>
  </Typo>
);

/**
 * The keys also form the type of MagicCircle's color prop, so a new entry here becomes a permitted
 * colour at once.
 */
const ARPG_MAGIC_CIRCLE_IMAGE_URL = {
  GRAY: getARPGPictureUrl("/tavio/arpg/bubble/death_bg.svg"),
  RED: getARPGPictureUrl("/tavio/arpg/bubble/judge_bg.svg"),
  YELLOW: getARPGPictureUrl("/tavio/arpg/bubble/changed_bg.svg"),
} as const;

/**
 * Pinned to the bottom edge across the full width of its container. Without pointerEvents "none"
 * the layer could catch touches meant for controls beneath it.
 */
const magicCircleStyles = StyleSheet.create({
  layer: {
    position: "absolute",
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: "center",
    overflow: "hidden",
    pointerEvents: "none",
  },
});

/**
 * The height sets both the layer and the picture, so they stay equal; the picture's width stays
 * 302 whatever the container's width is.
 */
export const MagicCircle = ({
  color,
  height = 154,
}: {
  color: keyof typeof ARPG_MAGIC_CIRCLE_IMAGE_URL;
  height?: number;
}) => (
  <View style={[magicCircleStyles.layer, { height }]}>
    <Image uri={ARPG_MAGIC_CIRCLE_IMAGE_URL[color]} width={302} height={height} />
  </View>
);
