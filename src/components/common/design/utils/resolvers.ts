/*
 * Turns design tokens such as "spacing-4" or "rounded-md" into the values that styles need. At
 * load time the scales are copied into lookup tables with prefixed names, and the resolvers read
 * those tables. The two `apply` functions run a resolver over a group of short props and write the
 * results into a style that the caller owns.
 */
import type { DimensionValue, ViewStyle } from "react-native";
import {
  borderRadius,
  maxSize,
  type ScaleStep,
  sizes,
  spacing,
} from "@/components/common/design/tokens/scales";

export type SpacingToken = `spacing-${ScaleStep}` | number;
type RadiusName = keyof typeof borderRadius;
export type RadiusValue = `rounded-${RadiusName}` | number;
/**
 * Leaves out the "screen-" widths, as the filter for `namedSizes` does at run time; the two must
 * agree.
 */
type NamedSize = Exclude<keyof typeof maxSize, `screen-${string}`>;
/**
 * `string & {}` admits any text while editors still suggest the tokens.
 */
export type SizeValue = `size-${ScaleStep | NamedSize | "auto" | "full"}` | DimensionValue | (string & {});
export type ShadowValue = keyof typeof SHADOW_TOKENS | (string & {});

/**
 * With "spacing", the entry 0.5: 2 becomes "spacing-0.5": 2.
 */
const prefixed = <Value>(prefix: string, scale: Record<string, Value>): Record<string, Value> =>
  Object.fromEntries(Object.entries(scale).map(([name, value]) => [`${prefix}-${name}`, value]));

const SPACING_TOKENS = prefixed("spacing", spacing);
const RADIUS_TOKENS = prefixed("rounded", borderRadius);
const namedSizes = Object.fromEntries(Object.entries(maxSize).filter(([name]) => !name.startsWith("screen")));
const SIZE_TOKENS = prefixed<number | string>("size", {
  ...sizes,
  ...namedSizes,
  auto: "auto",
  full: "100%",
});

const SHADOW_TOKENS = {
  "shadow-none": "none",
  "shadow-2xs": "0 1 2 0 rgba(0, 0, 0, 0.05)",
  "shadow-xs": "0 1 2 0 rgba(0, 0, 0, 0.05)",
  "shadow-sm": "0 1 4 -1 rgba(0, 0, 0, 0.1), 0 1 2 -1 rgba(0, 0, 0, 0.06)",
  "shadow-shadow": "0 2 4 -2 rgba(0, 0, 0, 0.1), 0 1 2 -1 rgba(0, 0, 0, 0.06)",
  "shadow-md": "0 2 4 -2 rgba(0, 0, 0, 0.1), 0 4 6 -1 rgba(0, 0, 0, 0.06)",
  "shadow-lg": "0 4 6 -4 rgba(0, 0, 0, 0.1), 0 10 15 -3 rgba(0, 0, 0, 0.06)",
  "shadow-xl": "0 4 6 -4 rgba(0, 0, 0, 0.1), 0 8 10 -1 rgba(0, 0, 0, 0.06)",
  "shadow-2xl": "0 1 2 0 rgba(0, 0, 0, 0.25)",
} as const;

/** Ignores unknown tokens. */
const lookUp =
  (tokens: Record<string, number>) =>
  (value?: string | number | null): number | undefined =>
    typeof value === "string" ? tokens[value] : (value ?? undefined);

/**
 * Numbers pass through, 0 included; null and unknown texts such as "8" give undefined.
 */
export const resolveSpacing = lookUp(SPACING_TOKENS);
export const resolveRadius = lookUp(RADIUS_TOKENS);

/** Passes unknown texts on, such as "50%". */
export const resolveSize = (value?: SizeValue | null): DimensionValue | undefined =>
  ((typeof value === "string" ? SIZE_TOKENS[value] : undefined) ?? value ?? undefined) as DimensionValue;

/**
 * Empty text counts as no shadow, while a text that isn't a token is taken as a shadow of its own.
 */
export const resolveShadow = (value?: ShadowValue | null): string | undefined =>
  value ? ((SHADOW_TOKENS as Record<string, string>)[value] ?? value) : undefined;

export type SpacingProps = Partial<Record<keyof typeof SPACING_KEYS, SpacingToken>>;

/**
 * The short prop names and the style properties they set. The keys also define `SpacingProps` and
 * the names that `omitLayoutProps` removes, so a new entry takes effect in all three places.
 */
export const SPACING_KEYS = {
  gap: "gap",
  m: "margin",
  mt: "marginTop",
  mb: "marginBottom",
  mh: "marginHorizontal",
  mv: "marginVertical",
  p: "padding",
  pt: "paddingTop",
  pb: "paddingBottom",
  ph: "paddingHorizontal",
  pv: "paddingVertical",
} as const;

export type SizeProps = Partial<Record<keyof typeof SIZE_KEYS, SizeValue>>;

const SIZE_KEYS = {
  w: "width",
  h: "height",
  minW: "minWidth",
  maxW: "maxWidth",
  minH: "minHeight",
  maxH: "maxHeight",
} as const;

/**
 * Changes `style` in place. { m: "spacing-0", pv: 3 } adds a margin of 0 and a vertical padding of
 * 3.
 */
export function applySpacingModifiers(style: ViewStyle, props: SpacingProps) {
  for (const [prop, key] of Object.entries(SPACING_KEYS) as [keyof SpacingProps, keyof ViewStyle][]) {
    const value = resolveSpacing(props[prop]);
    // Compares with undefined because 0 is a real value, and props that weren't given must not
    // overwrite what `style` already has.
    if (value !== undefined) Object.assign(style, { [key]: value });
  }
}

/**
 * Works like `applySpacingModifiers`, except that unknown texts are written as they are: { w:
 * "50%", maxW: "size-sm" } sets a width of "50%" and a maximum width of 384.
 */
export function applySizeModifiers(style: ViewStyle, props: SizeProps) {
  for (const [prop, key] of Object.entries(SIZE_KEYS) as [keyof SizeProps, keyof ViewStyle][]) {
    const value = resolveSize(props[prop]);
    if (value !== undefined) Object.assign(style, { [key]: value });
  }
}
