/*
 * Maps a button variant to its container style, pressed style, text colour and icon colour, with
 * tokens looked up in the colours passed in.
 */
import type { ViewStyle } from "react-native";
import type { ColorToken, ColorTokens } from "@/components/common/design/tokens/colors";

export type ButtonVariant = keyof typeof VARIANTS;

type Variant = {
  background: ColorToken;
  border?: ColorToken;
  text: ColorToken;
  icon: ColorToken;
  /** The background while pressed; the others fade instead. */
  pressed?: ColorToken;
};

const VARIANTS = {
  primary: { background: "primary", text: "primaryForeground", icon: "background" },
  secondary: { background: "secondary", text: "primary", icon: "lineGray2" },
  outline: {
    background: "background",
    border: "input",
    text: "primary",
    icon: "lineGray2",
    pressed: "secondary",
  },
  brand: { background: "brand", text: "whiteAllMode", icon: "whiteAllMode" },
  brandOpacity: { background: "brandForeground", text: "brand", icon: "brand" },
  plain: { background: "background", text: "lineGray2", icon: "lineGray2", pressed: "secondary" },
} satisfies Record<string, Variant>;

export function getVariantStyles(variant: ButtonVariant | (string & {}), colors: ColorTokens) {
  // `Object.hasOwn` ignores inherited names, so "toString" falls back to primary like any unknown
  // string. The `Variant` annotation lets `border` and `pressed` be read though some entries lack
  // them.
  const { background, border, text, icon, pressed }: Variant = Object.hasOwn(VARIANTS, variant)
    ? VARIANTS[variant as ButtonVariant]
    : VARIANTS.primary;
  const container: ViewStyle = {
    backgroundColor: colors[background],
    ...(border && { borderWidth: 1, borderColor: colors[border] }),
  };
  // An outline button turns to the secondary colour when pressed, while a primary one keeps its
  // colour at 0.9 opacity.
  const pressedContainer: ViewStyle = pressed ? { backgroundColor: colors[pressed] } : { opacity: 0.9 };
  return { container, iconColor: colors[icon], pressedContainer, text: colors[text] };
}
