/**
 * Holds the menu's sizes, colours and timings as plain values. `as const` keeps names such as
 * "hover" as literal types, which lets the row index `colors` with them.
 */
export const CONTEXT_MENU_CONTENT_CONFIG = {
  background: "card",
  borderColor: "border",
  maxHeight: 300,
  minWidth: 120,
  padding: "spacing-1",
  rounded: "rounded-s",
  shadow: { boxShadow: "0px 4px 6px rgba(0, 0, 0, 0.15)" },
} as const;

export const CONTEXT_MENU_ROW_CONFIG = {
  background: "card",
  disabledOpacity: 0.5,
  gap: 8,
  hoverBackground: "hover",
  minHeight: 40,
  paddingHorizontal: 12,
  paddingVertical: 8,
} as const;

export const CONTEXT_MENU_ANIMATION_CONFIG = {
  backdropDuration: 100,
  backdropOpacity: 0,
  duration: 150,
} as const;
