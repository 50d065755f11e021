/** Three or six hexadecimal digits, with or without "#". */
const isValidHexColor = (value: unknown): value is string =>
  typeof value === "string" && /^#?([\da-f]{3}){1,2}$/i.test(value);

export type ShimmerColors = { dark: string; light: string };

const withHash = (color: string) => (color.startsWith("#") ? color : `#${color}`);

/** The two colours of a shimmering title, or undefined when they aren't valid. */
export function getShimmerColors(colors?: unknown): ShimmerColors | undefined {
  if (!Array.isArray(colors) || !colors.length) return undefined;
  const [dark, light = colors.length === 1 ? dark : undefined] = colors;
  if (!isValidHexColor(dark) || !isValidHexColor(light)) return undefined;
  return { dark: withHash(dark), light: withHash(light) };
}
