/*
 * Picks a theme's colour; a missing or empty dark one falls back to light.
 */
import type { ThemeColor } from "@/features/chat/records";

export type ColorScheme = "light" | "dark";

export const resolveThemeColor = (
  color: Partial<ThemeColor> | null | undefined,
  scheme: ColorScheme,
): string | undefined => (scheme === "dark" && color?.dark) || color?.light;
