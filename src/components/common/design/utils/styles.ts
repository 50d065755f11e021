import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";

type AnyStyle = ViewStyle | TextStyle | ImageStyle;

/** One flat style; the last argument to set a key wins. */
export function mergeStyles<Style extends AnyStyle>(...styles: StyleProp<Style>[]): Style {
  return (StyleSheet.flatten(styles.filter(Boolean) as StyleProp<Style>) ?? {}) as Style;
}

/** As `mergeStyles`, for single records. */
export function combineStyles<Style extends object>(
  ...styles: (Style | false | null | undefined | 0 | "")[]
): Partial<Style> {
  return Object.assign({}, ...styles.filter(Boolean));
}

export const createStyleSheet = <Styles extends Record<string, AnyStyle>>(styles: Styles): Styles =>
  StyleSheet.create(styles as Record<string, ViewStyle>) as Styles;
