import { isValidHexColor } from "@/lib/isValidHexColor";

export type ShimmerColors = { dark: string; light: string };

const withHash = (color: string) => (color.startsWith("#") ? color : `#${color}`);

/** The base and the glint of a title; nothing without valid colours. */
export function getShimmerColors(colors?: unknown): ShimmerColors | undefined {
  if (!Array.isArray(colors) || !colors.length) return undefined;
  const [dark, light = colors.length === 1 ? dark : undefined] = colors;
  if (!isValidHexColor(dark) || !isValidHexColor(light)) return undefined;
  return { dark: withHash(dark), light: withHash(light) };
}
