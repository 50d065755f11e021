/**
 * Fixed hex colours for the action sheet's rows, dividers and header.
 */
export const ACTION_SHEET_UI_COLORS = {
  ACTION_BG_COLOR: "#ffffff",
  DIVIDER_COLOR: "#f0f0f0",
  HEADER_BG_COLOR: "#ffffff",
} as const;
