/*
 * Turns a stack's props into one style. Style keys are picked out by `splitStackProps`, spacing
 * shorthands and colours are resolved from their tokens, and the results are merged in a fixed
 * order with the caller's `style` on top. As it calls `useColors`, `useStackStyle` is bound by the
 * rules of hooks.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import type { ColorValue } from "@/components/common/design/utils/resolveColorValue";
import { resolveSpacing, type SpacingToken } from "@/components/common/design/utils/resolvers";
import { splitStackProps } from "./splitStackProps";

type Sides = "" | "t" | "b" | "l" | "r" | "h" | "v";
type Shorthand = "gap" | `${"m" | "p"}${Sides}`;

export type StackStyleProps = Omit<
  ViewStyle,
  "borderColor" | "borderBottomColor" | "borderTopColor" | "gap"
> &
  Partial<Record<Shorthand, SpacingToken>> & {
    bgColor?: ColorValue;
    borderColor?: ColorValue;
    borderBottomColor?: ColorValue;
    borderTopColor?: ColorValue;
  };

/**
 * The name completes a style key: `pb` becomes `paddingBottom`, `mh` becomes `marginHorizontal`,
 * and `p` with the empty side stays `padding`.
 */
const SIDE_NAMES: Record<Sides, string> = {
  "": "",
  t: "Top",
  b: "Bottom",
  l: "Left",
  r: "Right",
  h: "Horizontal",
  v: "Vertical",
};

function getSpacingStyle(props: StackStyleProps): ViewStyle {
  const style: Record<string, number | undefined> = { gap: resolveSpacing(props.gap) };
  for (const [side, name] of Object.entries(SIDE_NAMES) as [Sides, string][]) {
    style[`margin${name}`] = resolveSpacing(props[`m${side}`]);
    style[`padding${name}`] = resolveSpacing(props[`p${side}`]);
  }
  return style;
}

/** The caller's style wins over the shorthands, and these over style keys given as props. */
export function useStackStyle(
  props: StackStyleProps,
  flexDirection: "column" | "row",
  style?: StyleProp<ViewStyle>,
): StyleProp<ViewStyle> {
  const { resolveColor } = useColors();
  const color = (value?: ColorValue) => (value ? resolveColor(value) : undefined);
  // The order is what sets the priority. `flexDirection` comes after the spreads, so only `style`
  // can change it. A `borderColor` without a `borderWidth` gets a width of 1, and without a
  // `borderColor` the width is undefined.
  const computed: ViewStyle = {
    ...splitStackProps(props).style,
    ...getSpacingStyle(props),
    flexDirection,
    backgroundColor: color(props.bgColor),
    borderColor: color(props.borderColor),
    borderWidth: props.borderColor ? (props.borderWidth ?? 1) : undefined,
    borderBottomColor: color(props.borderBottomColor),
    borderBottomWidth: props.borderBottomWidth || undefined,
    borderTopColor: color(props.borderTopColor),
    borderTopWidth: props.borderTopWidth || undefined,
  };
  return style ? [computed, style] : computed;
}
