/*
 * Filters the layout and spacing props out of a component's props, by name and into a new object.
 */
import type { LayoutProps } from "./layout";
import { SPACING_KEYS, type SpacingProps } from "./resolvers";

/**
 * A prop added to `LayoutProps` must be added here too, or it reaches the element.
 */
const LAYOUT_PROPS: (keyof LayoutProps)[] = [
  "row",
  "col",
  "justify",
  "items",
  "rounded",
  "border",
  "borderColor",
  "bg",
  "isDark",
  "flex",
  "shadow",
  "width",
  "height",
];
const CONSUMED = new Set<string>([...LAYOUT_PROPS, ...Object.keys(SPACING_KEYS)]);

/** What is left for the platform's own element. */
export function omitLayoutProps<Props extends object>(
  props: Props,
): Omit<Props, keyof LayoutProps | keyof SpacingProps> {
  return Object.fromEntries(Object.entries(props).filter(([name]) => !CONSUMED.has(name))) as Props;
}
