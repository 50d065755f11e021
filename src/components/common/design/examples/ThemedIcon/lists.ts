/*
 * Supplies ordered option lists for icon samples: colour tokens checked against ColorToken, and
 * sizes ascending from 16 to 48.
 */
import type { ColorToken } from "@/components/common/design/tokens/colors";

export const ICON_COLORS: ColorToken[] = [
  "foreground",
  "primary",
  "primaryForeground",
  "secondary",
  "secondaryForeground",
  "mutedForeground",
  "destructive",
  "brand",
  "brandForeground",
  "blue",
  "green",
  "yellow",
  "violet",
  "mint",
];

export const ICON_SIZES = [16, 20, 24, 32, 40, 48];
