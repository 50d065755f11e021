/*
 * Converts colours between hex, `rgba()` and token names, and measures brightness to pick a
 * readable text colour. The hex helpers share one parser but treat bad input differently:
 * `hexToRgba` throws, while `getLuminance` takes it for black.
 */
import { Platform, type ViewStyle } from "react-native";
import { type ColorToken, darkColorTokens, lightColorTokens } from "@/components/common/design/tokens/colors";

/**
 * Exactly six digits, with or without "#".
 */
const HEX = /^#?([a-f\d]{2})([a-f\d]{2})([a-f\d]{2})$/i;

function readHex(hex: string): [number, number, number] | undefined {
  const match = HEX.exec(hex);
  if (!match) return undefined;
  const [, red = "", green = "", blue = ""] = match;
  return [Number.parseInt(red, 16), Number.parseInt(green, 16), Number.parseInt(blue, 16)];
}

export function hexToRgba(hex: string, alpha = 1): string {
  const channels = readHex(hex);
  if (!channels) throw new Error(`Invalid hex color: ${hex}`);
  return `rgba(${channels.join(", ")}, ${alpha})`;
}

/** Perceived brightness from 0 to 255. */
export function getLuminance(hex: string): number {
  const [red, green, blue] = readHex(hex) ?? [0, 0, 0];
  return (299 * red + 587 * green + 114 * blue) / 1000;
}

export const isLightColor = (hex: string) => getLuminance(hex) > 128;

/**
 * Unreadable input has brightness 0 and so gets white.
 */
export const getContrastColor = (hex: string) => (isLightColor(hex) ? "#000000" : "#FFFFFF");

export function withOpacity(color: string, opacity: number): string {
  // Text starting with "#" must be valid hex from here on, or this throws.
  if (color.startsWith("#")) return hexToRgba(color, opacity);
  const rgb = /rgb\((\d+), *(\d+), *(\d+)\)/.exec(color);
  if (color.startsWith("rgb(") && rgb) return `rgba(${rgb[1]}, ${rgb[2]}, ${rgb[3]}, ${opacity})`;
  // Replaces the last number, the old alpha, and doesn't multiply: 0.8 with an opacity of 0.5
  // becomes 0.5.
  if (color.startsWith("rgba(")) return color.replace(/[\d.]+\)$/, `${opacity})`);
  return color;
}

export type ColorValue = ColorToken | (string & {});

/**
 * The light theme's names stand for both themes, which must therefore have the same keys.
 */
const TOKEN_NAMES = new Set<string>(Object.keys(lightColorTokens));
const isToken = (value: string): value is ColorToken => TOKEN_NAMES.has(value);

export function resolveColorValue(value: ColorValue, isDark: boolean): string {
  // Raw colours and unknown names come back unchanged.
  if (value.startsWith("#") || !isToken(value)) return value;
  return (isDark ? darkColorTokens : lightColorTokens)[value];
}

/** Keeps the background in the high-contrast mode of browsers. */
export const keepsColors: ViewStyle =
  Platform.OS === "web" ? ({ forcedColorAdjust: "none" } as ViewStyle) : {};
