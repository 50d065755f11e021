/**
 * Holds the defaults, sizes and colours of the select field, its menu and the menu's rows as plain
 * tables. Colours are names rather than colour values, apart from the menu's shadow. Every table
 * is `as const`, which makes it read-only to the type checker and keeps values such as "sm" as
 * literal types.
 */
export const SELECT_DEFAULTS = {
  mode: "text",
  size: "default",
  disabled: false,
  error: false,
  placeholder: "선택해 주세요",
  minWidth: 120,
  maxWidth: 512,
} as const;

/**
 * Both sizes carry the same keys, so a `SelectSize` value can index the table.
 */
export const SELECT_SIZE_CONFIG = {
  default: {
    height: 40,
    paddingHorizontal: 12,
    paddingVertical: 5,
    gap: 8,
    fontSize: "sm",
    iconSize: 16,
    chipSize: "small",
  },
  small: {
    height: 32,
    paddingHorizontal: 8,
    paddingVertical: 1,
    gap: 4,
    fontSize: "xs",
    iconSize: 14,
    chipSize: "small",
  },
} as const;

export const SELECT_TRIGGER_CONFIG = {
  triggerBackground: "bgInput30",
  triggerBorder: "input",
  triggerBorderError: "destructive",
  iconColor: "lineGray2",
  triggerForeground: "primary",
  placeholderColor: "mutedForeground",
  chevronColor: "lineGray2",
} as const;

export const SELECT_TRIGGER_CONSTANTS = {
  borderRadius: 8,
  borderWidth: 1,
  disabledOpacity: 0.7,
  chipColumnGap: 4,
  chipRowGap: 4,
} as const;

/**
 * The `maxHeight` of 280 equals seven rows of 40, before the padding of 4 at each end is taken
 * off.
 */
export const SELECT_MENU_CONFIG = {
  background: "popover",
  border: "border",
  borderRadius: 8,
  borderWidth: 1,
  padding: 4,
  shadow: { boxShadow: "0px 4px 12px rgba(0, 0, 0, 0.15)" },
  minWidth: 120,
  maxHeight: 280,
} as const;

export const SELECT_ANIMATION_CONFIG = {
  backdropDuration: 150,
  backdropOpacity: 0.1,
  duration: 150,
} as const;

export const SELECT_MENU_ITEM_CONFIG = {
  background: "popover",
  hoverBackground: "accent",
  foreground: "popoverForeground",
  disabledForeground: "lineGray3",
  checkIconColor: "primary",
  height: 40,
  paddingHorizontal: 8,
  paddingVertical: 8,
  gap: 8,
  iconSize: 16,
  checkIconSize: 16,
  fontSize: "sm",
} as const;
