/*
 * Merges style objects and picks an input's box shadow from its state. Both merging functions drop
 * falsy entries first, and for a key set twice the later style wins.
 */
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import type { ColorTokens } from "@/components/common/design/tokens/colors";

type AnyStyle = ViewStyle | TextStyle | ImageStyle;

export function mergeStyles<Style extends AnyStyle>(...styles: StyleProp<Style>[]): Style {
  return (StyleSheet.flatten(styles.filter(Boolean) as StyleProp<Style>) ?? {}) as Style;
}

/** Like `mergeStyles`, for plain objects. */
export function combineStyles<Style extends object>(
  ...styles: (Style | false | null | undefined | 0 | "")[]
): Partial<Style> {
  return Object.assign({}, ...styles.filter(Boolean));
}

export const createStyleSheet = <Styles extends Record<string, AnyStyle>>(styles: Styles): Styles =>
  StyleSheet.create(styles as Record<string, ViewStyle>) as Styles;

/**
 * A real value, so in a merge it overrides an earlier shadow, which an absent key would not.
 */
const NONE = "0 0 0 0 transparent";

export function getInputBoxShadow(
  isFocused: boolean,
  hasError: boolean,
  isDisabled: boolean,
  colors: ColorTokens,
): { boxShadow: string } {
  // Disabled beats focus, and focus beats error: a disabled input with an error gets no shadow.
  if (isDisabled) return { boxShadow: NONE };
  if (isFocused) return { boxShadow: `0 0 0 3px ${hasError ? colors.destructiveFocus : colors.focus}` };
  return { boxShadow: hasError ? "0 1px 2px 0 rgba(0, 0, 0, 0.05)" : NONE };
}
