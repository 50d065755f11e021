/*
 * Sets the look of the select sheet. The field's tables are the very objects of `Select`, so a
 * change there shows in both; the header, the list and the rows have their own.
 */
import {
  SELECT_DEFAULTS,
  SELECT_SIZE_CONFIG,
  SELECT_TRIGGER_CONFIG,
  SELECT_TRIGGER_CONSTANTS,
} from "@/components/common/design/select/constants";

// The field looks the same as that of `Select`.
export const SELECT_SHEET_DEFAULTS = SELECT_DEFAULTS;
export const SELECT_SHEET_SIZE_CONFIG = SELECT_SIZE_CONFIG;
export const SELECT_SHEET_TRIGGER_CONFIG = SELECT_TRIGGER_CONFIG;
export const SELECT_SHEET_TRIGGER_CONSTANTS = SELECT_TRIGGER_CONSTANTS;

/**
 * `SelectSheetContent` takes out the two colours and uses the rest as a style, so a new key that
 * is no style has to be taken out there too.
 */
export const SELECT_SHEET_HEADER_CONFIG = {
  paddingTop: 8,
  paddingBottom: 12,
  paddingHorizontal: 20,
  gap: 4,
  titleColor: "primary",
  subtitleColor: "mutedForeground",
} as const;

export const SELECT_SHEET_CONTENT_CONFIG = { paddingTop: 4, paddingBottom: 12 } as const;

export const SELECT_SHEET_ITEM_CONFIG = {
  minHeight: 52,
  paddingHorizontal: 20,
  paddingVertical: 12,
  gap: 12,
  disabledOpacity: 0.5,
  pressedOpacity: 0.7,
  checkIconSize: 20,
  checkIconColor: "primary",
  fontSize: "base",
  foreground: "primary",
  disabledForeground: "mutedForeground",
} as const;
