/**
 * Gives each dialog size its widths, spacing and default text alignment, next to the backdrop's
 * opacity and the button variants. A kind other than "primary" gets "outline".
 */
export const SIZE_CONFIG = {
  small: {
    maxWidth: 320,
    borderRadius: 12,
    gap: 24,
    paddingTop: 32,
    paddingBottom: 24,
    paddingHorizontal: 24,
    defaultTitleAlign: "center",
    defaultDescriptionAlign: "center",
  },
  medium: {
    maxWidth: 512,
    borderRadius: 12,
    gap: 24,
    paddingTop: 32,
    paddingBottom: 24,
    paddingHorizontal: 24,
    defaultTitleAlign: "left",
    defaultDescriptionAlign: "left",
  },
} as const;

export const BACKDROP_OPACITY = 0.8;

export const getButtonVariant = (kind: string) => (kind === "primary" ? "primary" : "outline");
