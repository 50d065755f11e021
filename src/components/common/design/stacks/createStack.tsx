/*
 * Builds the row and column stacks, each with a pressable twin. A stack's props are split by name
 * and value into native props, which go to the `View` or `Pressable`, and style keys, which
 * `useStackStyle` merges with resolved spacing and colours. The flex direction is fixed when the
 * stack is created, and a caller's `style` is applied last.
 */
import type { ReactNode, Ref } from "react";
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  View,
  type ViewProps,
  type ViewStyle,
} from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { addHitArea, getRoleProps } from "@/components/common/design/pressable/pressProps";
import type { ColorValue } from "@/components/common/design/utils/colors";
import { toInsets } from "@/components/common/design/utils/layout";
import { resolveSpacing, type SpacingToken } from "@/components/common/design/utils/resolvers";

/**
 * Any prop not matched here or by `isViewProp` is taken for a style key. A native prop with a
 * plain value has to be listed, or it ends up in the style and never reaches the element.
 */
const VIEW_PROPS = new Set([
  "android_disableSound",
  "android_ripple",
  "collapsable",
  "dataSet",
  "delayHoverIn",
  "delayHoverOut",
  "delayLongPress",
  "disabled",
  "focusable",
  "hitSlop",
  "id",
  "importantForAccessibility",
  "inert",
  "nativeID",
  "needsOffscreenAlphaCompositing",
  "pointerEvents",
  "pressRetentionOffset",
  "ref",
  "removeClippedSubviews",
  "renderToHardwareTextureAndroid",
  "role",
  "shouldRasterizeIOS",
  "tabIndex",
  "testID",
]);

/**
 * Functions count as native props whatever their name, which covers handlers such as `onLayout`
 * and `onPress` without listing them.
 */
const isViewProp = (name: string, value: unknown) =>
  typeof value === "function" ||
  VIEW_PROPS.has(name) ||
  name.startsWith("aria-") ||
  name.startsWith("accessib");

/** Stacks accept style keys as props: separates these from native view props. */
function splitStackProps(props: object) {
  const view: Record<string, unknown> = {};
  const style: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(props)) {
    (isViewProp(name, value) ? view : style)[name] = value;
  }
  return { view, style };
}

type Sides = "" | "t" | "b" | "l" | "r" | "h" | "v";
type Shorthand = "gap" | `${"m" | "p"}${Sides}`;

type StackStyleProps = Omit<ViewStyle, "borderColor" | "borderBottomColor" | "borderTopColor" | "gap"> &
  Partial<Record<Shorthand, SpacingToken>> & {
    bgColor?: ColorValue;
    borderColor?: ColorValue;
    borderBottomColor?: ColorValue;
    borderTopColor?: ColorValue;
  };

/**
 * Joins a shorthand's letter to the end of the style key: `mt` sets `marginTop`, `ph` sets
 * `paddingHorizontal`, and the empty side makes `m` set plain `margin`.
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

/** Priority: `style`, then shorthands, then style keys. */
function useStackStyle(
  props: StackStyleProps,
  flexDirection: "column" | "row",
  style?: StyleProp<ViewStyle>,
): StyleProp<ViewStyle> {
  const { resolveColor } = useColors();
  const color = (value?: ColorValue) => (value ? resolveColor(value) : undefined);
  // Later entries win. `flexDirection` follows both spreads, so a prop of that name can't turn the
  // stack, though `style` can. The border's width hangs on its colour: `borderColor` alone gives
  // 1, `borderColor` with a `borderWidth` of 3 gives 3, and without `borderColor` the width is
  // undefined.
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
  // In a style array the last entry wins, which puts the caller's `style` on top.
  return style ? [computed, style] : computed;
}

type Common = StackStyleProps & { children?: ReactNode; style?: StyleProp<ViewStyle>; ref?: Ref<View> };
export type StackProps = Common & Omit<ViewProps, keyof Common>;
/**
 * The keys of `Common` replace Pressable's own, so `style` and `children` can't be functions of
 * the pressed state here.
 */
export type PressableStackProps = Common & Omit<PressableProps, keyof Common>;

export function createStack(direction: "column" | "row") {
  function Stack({ children, style, ...props }: StackProps) {
    const stackStyle = useStackStyle(props, direction, style);
    return (
      <View {...splitStackProps(props).view} style={stackStyle}>
        {children}
      </View>
    );
  }

  function PressableStack({ children, style, ...props }: PressableStackProps) {
    // The role props are spread before the caller's native props, so a caller can override them.
    // `hitSlop` is used twice: it reaches Pressable as a native prop and also sets the insets
    // given to `addHitArea`.
    const stackStyle = useStackStyle(props, direction, style);
    return (
      <Pressable {...getRoleProps(props)} {...splitStackProps(props).view} style={stackStyle}>
        {addHitArea(children, toInsets(props.hitSlop))}
      </Pressable>
    );
  }

  // Hangs the pressable form on the plain one, so both share a direction and a single import.
  return Object.assign(Stack, { Pressable: PressableStack });
}
