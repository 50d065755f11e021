/*
 * Paints straight gradients behind views and builds a framed card from them. GradientView lays a
 * GradientFill under its children, TitleBand puts such a row between two thin gradient lines, and
 * ARPGGradientCard sets a band with the title and a bottom element on a gradient panel inside a
 * box bubble. The card takes its three colour sets as props, and getGradients yields them under
 * the same names from one colour key, so its result can be spread onto the card.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { ARPG_BUBBLE_COLOR, ARPG_GRADIENT_COLORS } from "@/features/arpg/colors";
import { GradientFill } from "@/platform/GradientFill";
import { ARPGBoxBubble } from "./bubbles";

type GradientViewProps = {
  /**
   * Copied into a new array before it reaches GradientFill, so shared readonly palettes can be
   * passed as they are.
   */
  colors: readonly string[];
  /**
   * Handed to GradientFill unchanged, so it needs to match `colors` in length and order.
   */
  locations?: number[];
  /** Vertical, from bottom to top. */
  isVertical?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

// Straight gradients don't depend on the box's size, so it needn't be measured.
const ANY_SIZE = { width: 1, height: 1 };
/**
 * Both directions use this corner: a horizontal gradient runs from (0, 0) to (1, 0), a vertical
 * one from (0, 1) up to (0, 0).
 */
const LEFT = { x: 0, y: 0 };

/** A view with a gradient background. */
export const GradientView = ({
  colors,
  locations,
  isVertical = false,
  style,
  children,
}: GradientViewProps) => (
  <View style={style}>
    <GradientFill
      colors={[...colors]}
      locations={locations}
      start={isVertical ? { x: 0, y: 1 } : LEFT}
      end={isVertical ? LEFT : { x: 1, y: 0 }}
      size={ANY_SIZE}
    />
    {children}
  </View>
);

type DiamondProps = { color: string; style?: StyleProp<ViewStyle> };

/**
 * A 4 by 4 square turned by 45 degrees, so it looks about 5.7 wide while its layout box stays 4.
 * `style` comes last and can override the size or the colour.
 */
export const Diamond = ({ color, style }: DiamondProps) => (
  <View style={[{ width: 4, height: 4, backgroundColor: color, transform: [{ rotate: "45deg" }] }, style]} />
);

type TitleBandProps = {
  /**
   * Fills the row between the lines, while `lineColors` paints both the upper and the lower line.
   */
  innerColors: readonly string[];
  lineColors: readonly string[];
  diamondColor: string;
  /** Vertical padding. */
  padding?: number;
  /**
   * Goes to the middle row after the padding, so it can override `paddingVertical`; the outer box
   * isn't affected.
   */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * The diamond is centred on the upper line: with a height of 4, a top of -1.5 puts its middle at
 * 0.5, half of the line's height of 1, and the left margin of -2 takes back half its width.
 * `stretch` keeps the band at full width inside a parent that centres its children.
 */
const titleBandStyles = StyleSheet.create({
  box: { alignSelf: "stretch" },
  line: { height: 1 },
  diamond: { position: "absolute", top: -1.5, left: "50%", marginLeft: -2 },
  band: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 8 },
});

/** Highlighted title of a log card. */
export const TitleBand = ({
  innerColors,
  lineColors,
  diamondColor,
  padding = 8,
  style,
  children,
}: TitleBandProps) => (
  <View style={titleBandStyles.box}>
    <GradientView colors={lineColors} style={titleBandStyles.line} />
    <GradientView colors={innerColors} style={[titleBandStyles.band, { paddingVertical: padding }, style]}>
      {children}
    </GradientView>
    <GradientView colors={lineColors} style={titleBandStyles.line} />
    <Diamond color={diamondColor} style={titleBandStyles.diamond} />
  </View>
);

/** Gradient props of `ARPGGradientCard`. */
export const getGradients = (color: keyof typeof ARPG_GRADIENT_COLORS) => ({
  outerGradientColors: ARPG_GRADIENT_COLORS[color].OUTER,
  innerGradientColors: ARPG_GRADIENT_COLORS[color].INNER,
  lineGradientColors: ARPG_GRADIENT_COLORS[color].LINE,
});

type ARPGGradientCardProps = {
  /**
   * Colours the frame and the diamond only. The gradients are separate props, so the caller has to
   * choose ones that match.
   */
  color: keyof typeof ARPG_BUBBLE_COLOR;
  TopDecorationSvg?: ReactNode;
  title: string;
  BottomElement: ReactNode;
  outerGradientColors: readonly string[];
  innerGradientColors: readonly string[];
  lineGradientColors: readonly string[];
};

/**
 * Centres the bottom element; the title band opts out of this with its own `alignSelf`.
 */
const gradientCardStyles = StyleSheet.create({
  panel: { alignItems: "center", gap: 12, paddingTop: 24, paddingBottom: 16, paddingHorizontal: 16 },
});

/** A framed card with a highlighted title, for rewards, deaths and returns. */
export function ARPGGradientCard({
  color,
  TopDecorationSvg,
  title,
  BottomElement,
  outerGradientColors,
  innerGradientColors,
  lineGradientColors,
}: ARPGGradientCardProps) {
  const bubbleColor = ARPG_BUBBLE_COLOR[color];
  return (
    <ARPGBoxBubble color={bubbleColor} TopCenterDecorationSvg={TopDecorationSvg}>
      <GradientView colors={outerGradientColors} style={gradientCardStyles.panel}>
        <TitleBand
          innerColors={innerGradientColors}
          lineColors={lineGradientColors}
          diamondColor={bubbleColor}
        >
          <Typo size="lg" leading="none" weight="semibold">
            {title}
          </Typo>
        </TitleBand>
        {BottomElement}
      </GradientView>
    </ARPGBoxBubble>
  );
}
