/*
 * Builds the style sheet for drawn markdown. Colours come from the scheme's palette and distances
 * from a fixed scale, and the theme can change single values of both. The entries are put together
 * afterwards, partly from shared fonts, so one changed colour reaches every entry that uses it.
 * The caller's styles come last and win.
 */
import type { ImageStyle, TextStyle, ViewStyle } from "react-native";

const COLORS = {
  light: { background: "#ffffff", border: "#d0d7de", code: "#f6f8fa", link: "#58a6ff", text: "#333333" },
  dark: { background: "#000000", border: "#30363d", code: "#161b22", link: "#58a6ff", text: "#ffffff" },
};
const SPACING = { xs: 2, s: 4, m: 8, l: 16 };

export type MarkdownTheme = {
  colors?: Partial<typeof COLORS.light>;
  spacing?: Partial<typeof SPACING>;
};

/**
 * Anything but "dark", null and undefined included, gives the light palette.
 */
export const getMarkdownColors = (colorScheme?: string | null) =>
  COLORS[colorScheme === "dark" ? "dark" : "light"];

/** A caller's entry replaces the default one completely. */
export function getStyles(styles?: MarkdownStyles, colorScheme?: string | null, theme?: MarkdownTheme) {
  // Theme values are merged key by key, so { text: "#111111" } keeps the other colours. A key that
  // is present with the value undefined still overwrites its default.
  const colors = { ...getMarkdownColors(colorScheme), ...theme?.colors };
  const spacing = { ...SPACING, ...theme?.spacing };
  // Has no size of its own, so h5, which spreads this over regularFont, keeps 16 and only gains
  // the weight 500.
  const headingFont: TextStyle = { color: colors.text, fontWeight: "500" };
  const regularFont: TextStyle = { color: colors.text, fontSize: 16, lineHeight: 24 };
  const underline: ViewStyle = { borderBottomColor: colors.border, borderBottomWidth: 1 };
  // The check with "satisfies" keeps the exact keys, from which the return type learns which
  // entries are present.
  const defaults = {
    blockquote: {
      borderLeftColor: colors.border,
      borderLeftWidth: spacing.s,
      opacity: 0.8,
      paddingLeft: spacing.l,
    },
    code: { backgroundColor: colors.code, minWidth: "100%", padding: spacing.l },
    codespan: { ...regularFont, backgroundColor: colors.code, fontStyle: "italic", fontWeight: "300" },
    em: { ...regularFont, fontStyle: "italic" },
    h1: {
      ...underline,
      fontSize: 32,
      fontWeight: "bold",
      letterSpacing: 0,
      lineHeight: 40,
      marginVertical: spacing.m,
      paddingBottom: spacing.s,
    },
    h2: {
      ...headingFont,
      ...underline,
      fontSize: 28,
      lineHeight: 36,
      marginVertical: spacing.m,
      paddingBottom: spacing.s,
    },
    h3: { ...headingFont, fontSize: 24, lineHeight: 32, marginVertical: spacing.s },
    h4: { ...headingFont, fontSize: 22, lineHeight: 28, marginVertical: spacing.s },
    h5: { ...regularFont, ...headingFont, marginVertical: spacing.xs },
    h6: { ...headingFont, fontSize: 14, lineHeight: 20, marginVertical: spacing.xs },
    hr: { ...underline, marginVertical: spacing.s },
    image: { resizeMode: "cover" },
    li: { ...regularFont, flexShrink: 1 },
    link: { ...regularFont, color: colors.link, fontStyle: "italic" },
    paragraph: { ...regularFont, paddingVertical: spacing.m },
    strikethrough: { ...regularFont, textDecorationLine: "line-through", textDecorationStyle: "solid" },
    strong: { ...regularFont, fontWeight: "bold" },
    table: { borderColor: colors.border, borderWidth: 1 },
    tableCell: { padding: spacing.s },
    tableRow: { flexDirection: "row" },
    text: regularFont,
  } satisfies MarkdownStyles;
  // This merge is shallow: { h1: { fontSize: 20 } } drops the default line height, border and
  // margins of h1. The cast leaves "list" optional, since it has no default.
  return { ...defaults, ...styles } as MarkdownStyles & Record<keyof typeof defaults, MarkdownStyle>;
}

type StyleName =
  | "blockquote"
  | "code"
  | "codespan"
  | "em"
  | "h1"
  | "h2"
  | "h3"
  | "h4"
  | "h5"
  | "h6"
  | "hr"
  | "image"
  | "li"
  | "link"
  | "list"
  | "paragraph"
  | "strikethrough"
  | "strong"
  | "table"
  | "tableCell"
  | "tableRow"
  | "text";

export type MarkdownStyle = TextStyle & Pick<ImageStyle, "resizeMode">;
export type MarkdownStyles = Partial<Record<StyleName, MarkdownStyle>>;
export type MarkdownStyleSheet = ReturnType<typeof getStyles>;
