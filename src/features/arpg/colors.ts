/**
 * Defines the colours of the game's screens in layers: base colours first, then bubble colours
 * that refer to them, then card gradients whose lines use the bubble colours. A changed base
 * colour therefore reaches the bubbles and lines, but not the gradient stops written out as rgba.
 */
export const ARPG_COLOR = {
  CREATOR_RED: "#ff524d",
  GRAY: "#85837d",
  GRAY_SECOND: "#c7c5bd",
  RED: "#ff4432",
  YELLOW: "#f2b407",
} as const;

/**
 * Keys match the gradients of the same name; `BLUE` exists only there. The rgba stops of `GRAY`
 * repeat its hex value: #85837d is 133, 131, 125.
 */
export const ARPG_BUBBLE_COLOR = {
  GRAY: ARPG_COLOR.GRAY,
  RED: ARPG_COLOR.RED,
  YELLOW: ARPG_COLOR.YELLOW,
} as const;

/**
 * Holds one value per theme, so it must be indexed by `dark` or `light` before use.
 */
export const ARPG_THEMED_COLOR = { STATUS_BG: { dark: "#242321", light: "#e5e5e1" } } as const;

/** Gradients of a card: `OUTER` for its background, `INNER` for its title, `LINE` for its borders. */
export const ARPG_GRADIENT_COLORS = {
  BLUE: {
    INNER: ["rgba(100, 176, 247, 0.00)", "rgba(100, 176, 247, 0.15)", "rgba(100, 176, 247, 0.00)"],
    LINE: ["rgba(100, 176, 247, 0.00)", "#64B0F7", "rgba(100, 176, 247, 0.00)"],
    OUTER: ["rgba(26, 136, 255, 0.00)", "rgba(26, 136, 255, 0.15)", "rgba(26, 136, 255, 0.00)"],
  },
  GRAY: {
    INNER: ["rgba(133, 131, 125, 0.00)", "rgba(133, 131, 125, 0.15)", "rgba(133, 131, 125, 0.00)"],
    LINE: ["rgba(133, 131, 125, 0.00)", ARPG_BUBBLE_COLOR.GRAY, "rgba(133, 131, 125, 0.00)"],
    OUTER: ["rgba(133, 131, 125, 0.00)", "rgba(133, 131, 125, 0.20)", "rgba(133, 131, 125, 0.00)"],
  },
  RED: {
    INNER: ["rgba(255, 68, 50, 0.00)", "rgba(255, 68, 50, 0.15)", "rgba(255, 68, 50, 0.00)"],
    LINE: ["rgba(255, 68, 50, 0.00)", ARPG_BUBBLE_COLOR.RED, "rgba(255, 68, 50, 0.00)"],
    OUTER: ["rgba(255, 68, 50, 0.00)", "rgba(255, 68, 50, 0.20)", "rgba(255, 68, 50, 0.00)"],
  },
  YELLOW: {
    INNER: ["rgba(255, 238, 163, 0.00)", "rgba(255, 238, 163, 0.15)", "rgba(255, 238, 163, 0.00)"],
    LINE: ["rgba(242, 180, 7, 0.00)", ARPG_BUBBLE_COLOR.YELLOW, "rgba(242, 180, 7, 0.00)"],
    OUTER: ["rgba(241, 179, 7, 0.00)", "rgba(241, 179, 7, 0.20)", "rgba(241, 179, 7, 0.00)"],
  },
} as const;
