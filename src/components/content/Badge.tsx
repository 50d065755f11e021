/*
 * Draws a small label with optional icons on either side, coloured from a table of presets. `type`
 * and `colorType` pick one entry of the table, and the single colour props replace parts of it.
 * The entries hold colour tokens, which are turned into real colours only while rendering, so a
 * badge follows the current theme.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import type { IconComponent } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import type { TypoLeading, TypoSize, TypoWeight } from "@/components/common/design/tokens/typography";

/**
 * A scheme without `background` or `border` leaves that part undrawn; `text` is required because
 * the icons fall back to it too.
 */
type Colors = { background?: ColorToken; border?: ColorToken; text: ColorToken };
type ColorType = "blue" | "gray" | "green" | "purple" | "red";

/**
 * Shared by "secondary" and "subtle", so a change here alters both.
 */
const SECONDARY: Record<ColorType, Colors> = {
  blue: { background: "blueForeground", text: "blue" },
  gray: { background: "accent", text: "lineGray1" },
  green: { background: "greenForeground", text: "green" },
  purple: { background: "violetForeground", text: "violet" },
  red: { background: "brandForeground", text: "brandStroke" },
};

/**
 * `satisfies` makes the compiler demand all five colours in each scheme, while `as const` keeps
 * the keys exact for the `type` prop.
 */
export const BADGE_COLOR_SCHEMES = {
  primary: {
    blue: { background: "blue", text: "card" },
    gray: { background: "cardForeground", text: "card" },
    green: { background: "green", text: "card" },
    purple: { background: "violet", text: "card" },
    red: { background: "brand", text: "card" },
  },
  "primary-outline": {
    blue: { border: "blue", text: "blue" },
    gray: { border: "lineGray1", text: "lineGray1" },
    green: { border: "green", text: "green" },
    purple: { border: "violet", text: "violet" },
    red: { border: "brand", text: "brandStroke" },
  },
  secondary: SECONDARY,
  "secondary-outline": {
    blue: { background: "popover", border: "blueForeground", text: "blue" },
    gray: { background: "popover", border: "border", text: "lineGray1" },
    green: { background: "popover", border: "greenForeground", text: "green" },
    purple: { background: "popover", border: "violetForeground", text: "violet" },
    red: { background: "popover", border: "brandForeground", text: "brandStroke" },
  },
  subtle: SECONDARY,
} as const satisfies Record<string, Record<ColorType, Colors>>;

type Props = {
  label: string;
  type: keyof typeof BADGE_COLOR_SCHEMES;
  colorType: ColorType;
  bgColor?: ColorToken;
  borderColor?: ColorToken;
  textColor?: ColorToken;
  /**
   * Falls back to the text colour in use, so setting `textColor` alone recolours the icons as
   * well.
   */
  iconColor?: ColorToken;
  /**
   * Vertical padding for both edges; `pt` and `pb` win over it, even when 0. With `pt` 0 and the
   * default of 4, the top gets 0 and the bottom 4.
   */
  pv?: number;
  ph?: number;
  pt?: number;
  pb?: number;
  labelSize?: TypoSize;
  labelLeading?: TypoLeading;
  labelWeight?: TypoWeight;
  leftIcon?: IconComponent;
  rightIcon?: IconComponent;
  /**
   * Used as both width and height of the two icons.
   */
  iconSize?: number;
  /**
   * Applied last, so it can override the padding, background and border worked out from the other
   * props.
   */
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  box: { flexDirection: "row", alignItems: "center", gap: 4, borderRadius: 4 },
});

/** Badge with preset colours. New code should use the design system's `Badge`. */
export function Badge({
  label,
  type,
  colorType,
  bgColor,
  borderColor,
  textColor,
  iconColor,
  pv = 4,
  ph = 8,
  pt,
  pb,
  labelSize = "sm",
  labelLeading = "none",
  labelWeight = "medium",
  leftIcon: LeftIcon,
  rightIcon: RightIcon,
  iconSize = 16,
  style,
}: Props) {
  const { colors } = useColors();
  // The wider `Colors` type lets `background` and `border` be read from schemes that lack them.
  // For example, "secondary-outline" with "gray" gives a `popover` background, a `border` edge and
  // `lineGray1` text.
  const scheme: Colors = BADGE_COLOR_SCHEMES[type][colorType];
  const background = bgColor ?? scheme.background;
  const border = borderColor ?? scheme.border;
  const text = textColor ?? scheme.text;
  const icon = { width: iconSize, height: iconSize, color: colors[iconColor ?? text] };
  return (
    <View
      style={[
        styles.box,
        { paddingTop: pt ?? pv, paddingBottom: pb ?? pv, paddingHorizontal: ph },
        background && { backgroundColor: colors[background] },
        border && { borderWidth: 1, borderColor: colors[border] },
        style,
      ]}
    >
      {LeftIcon && <LeftIcon {...icon} />}
      <Typo size={labelSize} leading={labelLeading} weight={labelWeight} fontColor={text}>
        {label}
      </Typo>
      {RightIcon && <RightIcon {...icon} />}
    </View>
  );
}
