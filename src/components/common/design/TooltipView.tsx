/*
 * Draws a tooltip's bubble with its text and, unless switched off, a small caret on one edge. The
 * caller's position passes through two lookup tables that say which edge the caret takes and where
 * along that edge it sits, while the variant picks colour tokens and a font weight. Bubble and
 * caret share one resolved background colour, so they look like a single shape. Measuring and
 * placing the bubble next to its anchor is left to the caller.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useColors } from "./hooks/useColors";
import { Typo } from "./Typo";
import type { ColorToken } from "./tokens/colors";
import type { TypoWeight } from "./tokens/typography";

const CARET_SIZE = 10;
/**
 * With the 10 px square pushed out by 4, its centre stays 1 px inside the edge and about half of
 * it shows as a point.
 */
export const CARET_OFFSET = 4;
/**
 * Keeps the caret clear of the rounded corner: the turned square reaches about 2 px past its 10 px
 * box, so it starts near 8, beyond the radius of 6.
 */
const CARET_EDGE_OFFSET = 10;
const BORDER_RADIUS = 6;
export const DIMMED_BACKDROP_COLOR = "rgba(0, 0, 0, 0.5)";

type Look = { background: ColorToken; fontWeight: TypoWeight; foreground: ColorToken };

const VARIANT_CONFIG = {
  gray: { background: "muted", fontWeight: "regular", foreground: "primary" },
  white: { background: "primary", fontWeight: "semibold", foreground: "primaryForeground" },
} satisfies Record<string, Look>;

export const COLOR_CONFIG = VARIANT_CONFIG.white;

export type TooltipPosition =
  "top" | "bottom" | "left" | "right" | "top-left" | "top-right" | "bottom-left" | "bottom-right";

/** The edge of the bubble that the caret sits on. */
type CaretDirection = "top" | "bottom" | "left" | "right";
type CaretAlignment = "start" | "center" | "end";

/**
 * The caret goes on the edge facing the anchor, so a bubble placed above ("top") carries it at its
 * bottom.
 */
const POSITION_TO_CARET_DIRECTION: Record<TooltipPosition, CaretDirection> = {
  top: "bottom",
  "top-left": "bottom",
  "top-right": "bottom",
  bottom: "top",
  "bottom-left": "top",
  "bottom-right": "top",
  left: "right",
  right: "left",
};

const POSITION_TO_CARET_ALIGNMENT: Record<TooltipPosition, CaretAlignment> = {
  top: "center",
  "top-left": "start",
  "top-right": "end",
  bottom: "center",
  "bottom-left": "start",
  "bottom-right": "end",
  left: "center",
  right: "center",
};

const caretStyles = StyleSheet.create({
  box: { position: "absolute", alignItems: "center", justifyContent: "center" },
  square: { width: CARET_SIZE, height: CARET_SIZE, borderRadius: 2, transform: [{ rotate: "45deg" }] },
});

const ALIGNMENT: Record<CaretAlignment, ViewStyle> = {
  start: { left: CARET_EDGE_OFFSET },
  center: { left: 0, right: 0 },
  end: { right: CARET_EDGE_OFFSET },
};

type Props = { direction: CaretDirection; backgroundColor: string; alignment?: CaretAlignment };

/** A rotated square, half hidden behind the bubble. */
function Caret({ direction, backgroundColor, alignment = "center" }: Props) {
  const isBeside = direction === "left" || direction === "right";
  // Opposite insets of 0 stretch the box over the whole side, and its centring styles then put the
  // square in the middle.
  const along = isBeside ? { top: 0, bottom: 0 } : ALIGNMENT[alignment];
  return (
    <View style={[caretStyles.box, { [direction]: -CARET_OFFSET }, along]}>
      <View style={[caretStyles.square, { backgroundColor }]} />
    </View>
  );
}

export type TooltipViewProps = {
  label?: string;
  caret?: boolean;
  /** The bubble's position relative to its anchor; the caret points back. */
  position?: TooltipPosition;
  variant?: keyof typeof VARIANT_CONFIG;
  children?: ReactNode;
  isDark?: boolean;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  bubble: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-start",
    borderRadius: BORDER_RADIUS,
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
  },
});

/** The bubble of a tooltip, without positioning. */
export function TooltipView({
  label,
  caret = true,
  position = "top",
  variant = "white",
  children,
  isDark,
  style,
}: TooltipViewProps) {
  const { colors } = useColors(isDark);
  const { background, fontWeight, foreground } = VARIANT_CONFIG[variant];
  // Given to the caret too, because the overlapping half would show in any other colour; a
  // background in `style` changes the bubble alone.
  const backgroundColor = colors[background];
  return (
    <View style={[styles.bubble, { backgroundColor }, style]}>
      {caret && (
        <Caret
          direction={POSITION_TO_CARET_DIRECTION[position]}
          alignment={POSITION_TO_CARET_ALIGNMENT[position]}
          backgroundColor={backgroundColor}
        />
      )}
      <Typo size="xs" weight={fontWeight} fontColor={foreground} isDark={isDark}>
        {label}
      </Typo>
      {children}
    </View>
  );
}

export default TooltipView;
