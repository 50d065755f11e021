/*
 * Shared measures, colours and position tables of the tooltip. A position names the side of the
 * anchor where the bubble stands, and the two maps at the end turn it into the caret's edge and
 * its place along that edge.
 */
import type { ColorToken } from "@/components/common/design/tokens/colors";
import type { TypoWeight } from "@/components/common/design/tokens/typography";

export const CARET_SIZE = 10;
/**
 * How far the caret's box sticks out of the bubble.
 */
export const CARET_OFFSET = 4;
export const CARET_EDGE_OFFSET = 10;
export const BORDER_RADIUS = 6;
export const DIMMED_BACKDROP_COLOR = "rgba(0, 0, 0, 0.5)";

type Look = { background: ColorToken; fontWeight: TypoWeight; foreground: ColorToken };

/**
 * `satisfies` checks the entries but keeps the literal variant names.
 */
export const VARIANT_CONFIG = {
  gray: { background: "muted", fontWeight: "regular", foreground: "primary" },
  white: { background: "primary", fontWeight: "semibold", foreground: "primaryForeground" },
} satisfies Record<string, Look>;

export const COLOR_CONFIG = VARIANT_CONFIG.white;

export type TooltipPosition =
  "top" | "bottom" | "left" | "right" | "top-left" | "top-right" | "bottom-left" | "bottom-right";

/** The edge of the bubble that the caret sits on. */
export type CaretDirection = "top" | "bottom" | "left" | "right";
export type CaretAlignment = "start" | "center" | "end";

/**
 * The caret sits on the edge facing the anchor, hence the opposite side.
 */
export const POSITION_TO_CARET_DIRECTION: Record<TooltipPosition, CaretDirection> = {
  top: "bottom",
  "top-left": "bottom",
  "top-right": "bottom",
  bottom: "top",
  "bottom-left": "top",
  "bottom-right": "top",
  left: "right",
  right: "left",
};

/**
 * "top-left" lines up the left edges of bubble and anchor, so the caret goes to the start to stay
 * near the anchor.
 */
export const POSITION_TO_CARET_ALIGNMENT: Record<TooltipPosition, CaretAlignment> = {
  top: "center",
  "top-left": "start",
  "top-right": "end",
  bottom: "center",
  "bottom-left": "start",
  "bottom-right": "end",
  left: "center",
  right: "center",
};
