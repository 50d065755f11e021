/*
 * Maps a colour token to its value in the light or dark theme and returns other text unchanged.
 */
import { type ColorToken, darkColorTokens, lightColorTokens } from "@/components/common/design/tokens/colors";

/** A token's name or a raw colour. */
export type ColorValue = ColorToken | (string & {});

/**
 * A set doesn't match inherited names such as "constructor".
 */
const TOKEN_NAMES = new Set<string>(Object.keys(lightColorTokens));
const isToken = (value: string): value is ColorToken => TOKEN_NAMES.has(value);

export function resolveColorValue(value: ColorValue, isDark: boolean): string {
  if (value.startsWith("#") || !isToken(value)) return value;
  return (isDark ? darkColorTokens : lightColorTokens)[value];
}
