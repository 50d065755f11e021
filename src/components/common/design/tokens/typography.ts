/*
 * Defines the text metrics and builds ready-made text styles from them. `getTypoStyle` joins a
 * font face, a size and an optional line height; `typo` calls it once for each size, line rule and
 * weight when the module loads. `typography` is a separate set of presets with fixed line heights,
 * put together from the lower tables. Because both are built at load time, the tables they read
 * must stand above them.
 */
import { Platform, type TextStyle } from "react-native";
import { getFaceStyle } from "@/platform/fonts";

export type TypoSize = keyof typeof textSize;
export type TypoWeight = keyof typeof textWeight;
export type TypoLeading = "none" | "paragraph";

export const textSize = {
  "2xs": { fontSize: 10, letterSpacing: 0 },
  xs: { fontSize: 12, letterSpacing: 0 },
  sm: { fontSize: 14, letterSpacing: 0 },
  md: { fontSize: 15, letterSpacing: 0 },
  base: { fontSize: 16, letterSpacing: 0 },
  lg: { fontSize: 18, letterSpacing: 0 },
  xl: { fontSize: 20, letterSpacing: -0.6 },
  "2xl": { fontSize: 24, letterSpacing: -0.6 },
  "3xl": { fontSize: 30, letterSpacing: -0.75 },
} as const;

/**
 * Multipliers of the font size, unlike React Native's `lineHeight`, which is an absolute length.
 */
export const leading = { none: 1 } as const;
export const paragraphLeading = { large: 1.6, small: 1.5 } as const;

/**
 * Typed as plain strings so that `includes` accepts a size of unknown origin.
 */
const LARGE_SIZES: string[] = ["base", "lg", "xl", "2xl", "3xl"];

/**
 * "base" gets 16 * 1.6 = 25.6 and "sm" gets 14 * 1.5 = 21. Names outside the list, unknown ones
 * included, use the small factor.
 */
export const getParagraphLeading = (size: string): number =>
  LARGE_SIZES.includes(size) ? paragraphLeading.large : paragraphLeading.small;

export const pretendard = {
  thin: "Pretendard-Thin",
  extraLight: "Pretendard-ExtraLight",
  light: "Pretendard-Light",
  regular: "Pretendard-Regular",
  medium: "Pretendard-Medium",
  semiBold: "Pretendard-SemiBold",
  bold: "Pretendard-Bold",
  extraBold: "Pretendard-ExtraBold",
  black: "Pretendard-Black",
} as const;

/**
 * Menlo on iOS, the generic family elsewhere.
 */
export const MONOSPACE = Platform.select({ ios: "Menlo", default: "monospace" });

export const omyuPretty = { regular: "omyu_pretty" } as const;

export const fontFamily = {
  pretendard,
  sans: { regular: "System", medium: "System", semiBold: "System", bold: "System" },
  mono: { regular: "Courier" },
  omyuPretty,
} as const;

export function getFontFace(weight: string): string {
  // Weights are spelled "semibold" in `textWeight`, but the face is listed as "semiBold". Without
  // this step that weight would fall back to regular.
  const name = weight === "semibold" ? "semiBold" : weight;
  // `hasOwn` keeps inherited names such as "toString" from being taken for a face.
  return Object.hasOwn(pretendard, name) ? pretendard[name as keyof typeof pretendard] : pretendard.regular;
}

export const textWeight = { regular: "400", medium: "500", semibold: "600", bold: "700" } as const;

/**
 * Spelled "semiBold" here, so its keys can't be swapped with those of `textWeight`.
 */
export const fontWeight = {
  regular: "400",
  medium: "500",
  semiBold: "600",
  bold: "700",
  extraBold: "800",
} as const;

export const fontSize = {
  "2xs": 10,
  xs: 12,
  sm: 14,
  md: 15,
  base: 16,
  lg: 18,
  xl: 20,
  "2xl": 24,
  "3xl": 30,
  "4xl": 36,
  "5xl": 48,
  "6xl": 60,
} as const;

export const lineHeight = {
  none: 1,
  tight: 1.25,
  snug: 1.375,
  normal: 1.5,
  relaxed: 1.625,
  loose: 2,
} as const;

/**
 * Lengths for the sizes in `fontSize`. A new size needs an entry in both tables before `preset`
 * can use it.
 */
export const lineHeightAbsolute = {
  "2xs": 14,
  xs: 16,
  sm: 20,
  md: 22,
  base: 24,
  lg: 28,
  xl: 28,
  "2xl": 32,
  "3xl": 36,
  "4xl": 40,
  "5xl": 56,
  "6xl": 72,
} as const;

export const letterSpacing = {
  tighter: -0.8,
  tight: -0.4,
  normal: 0,
  wide: 0.4,
  wider: 0.8,
  widest: 1.6,
} as const;

/**
 * The size picks the line height as well: "2xs", "medium", "widest" gives 10, "500", 1.6 and 14.
 */
const preset = (
  size: keyof typeof fontSize,
  weight: keyof typeof fontWeight,
  spacing: keyof typeof letterSpacing,
) => ({
  fontSize: fontSize[size],
  fontWeight: fontWeight[weight],
  letterSpacing: letterSpacing[spacing],
  lineHeight: lineHeightAbsolute[size],
});

export const typography = {
  displayLarge: preset("6xl", "bold", "tight"),
  displayMedium: preset("5xl", "bold", "tight"),
  displaySmall: preset("4xl", "bold", "tight"),
  headlineLarge: preset("3xl", "semiBold", "normal"),
  headlineMedium: preset("2xl", "semiBold", "normal"),
  headlineSmall: preset("xl", "semiBold", "normal"),
  titleLarge: preset("lg", "semiBold", "normal"),
  titleMedium: preset("base", "semiBold", "normal"),
  titleSmall: preset("sm", "semiBold", "normal"),
  bodyLarge: preset("base", "regular", "normal"),
  bodyMedium: preset("sm", "regular", "normal"),
  bodySmall: preset("xs", "regular", "normal"),
  labelLarge: preset("sm", "medium", "wide"),
  labelMedium: preset("xs", "medium", "wide"),
  labelSmall: preset("2xs", "medium", "wide"),
  caption: preset("xs", "regular", "normal"),
  overline: preset("2xs", "medium", "widest"),
} as const;

/**
 * For the "none" rule the spread of `false` adds nothing, so the style has no `lineHeight` key at
 * all and the platform's own line height applies. `weight` is any string, since `getFontFace` has
 * a fallback.
 */
export function getTypoStyle(size: TypoSize, lineRule: TypoLeading, weight: string): TextStyle {
  const metrics = textSize[size];
  return {
    ...getFaceStyle(getFontFace(weight)),
    ...metrics,
    ...(lineRule === "paragraph" && { lineHeight: metrics.fontSize * getParagraphLeading(size) }),
  };
}

/**
 * `Object.keys` returns plain strings; the cast holds as long as the table has no keys beyond its
 * type.
 */
const WEIGHTS = Object.keys(textWeight) as TypoWeight[];
const stylesOf = (size: TypoSize, lineRule: TypoLeading) =>
  Object.fromEntries(WEIGHTS.map((weight) => [weight, getTypoStyle(size, lineRule, weight)])) as Record<
    TypoWeight,
    TextStyle
  >;

/**
 * 9 sizes, 2 line rules and 4 weights make 72 styles, shared by whoever reads them, so they
 * mustn't be changed in place.
 */
export const typo = Object.fromEntries(
  (Object.keys(textSize) as TypoSize[]).map((size) => [
    size,
    { leadingNone: stylesOf(size, "none"), leadingParagraph: stylesOf(size, "paragraph") },
  ]),
) as Record<
  TypoSize,
  { leadingNone: Record<TypoWeight, TextStyle>; leadingParagraph: Record<TypoWeight, TextStyle> }
>;
