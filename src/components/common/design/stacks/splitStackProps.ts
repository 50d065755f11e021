/**
 * Sorts a stack's props into native ones and style keys. The test is by exclusion: a name that
 * isn't listed, isn't a function and has no accessibility prefix counts as style, so a new native
 * prop with a plain value must be added here.
 */
const VIEW_PROPS = new Set([
  "android_disableSound",
  "android_ripple",
  "collapsable",
  "dataSet",
  "delayHoverIn",
  "delayHoverOut",
  "delayLongPress",
  "disabled",
  "focusable",
  "hitSlop",
  "id",
  "importantForAccessibility",
  "inert",
  "nativeID",
  "needsOffscreenAlphaCompositing",
  "pointerEvents",
  "pressRetentionOffset",
  "ref",
  "removeClippedSubviews",
  "renderToHardwareTextureAndroid",
  "role",
  "shouldRasterizeIOS",
  "tabIndex",
  "testID",
]);

/**
 * `onLayout` passes as a function, `aria-label` and `accessibilityRole` by prefix, and `testID` by
 * the list; `width` fails all of these and becomes style.
 */
const isViewProp = (name: string, value: unknown) =>
  typeof value === "function" ||
  VIEW_PROPS.has(name) ||
  name.startsWith("aria-") ||
  name.startsWith("accessib");

/** A stack takes style keys as props: what is not the platform element's own is style. */
export function splitStackProps(props: object) {
  const view: Record<string, unknown> = {};
  const style: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(props)) {
    (isViewProp(name, value) ? view : style)[name] = value;
  }
  return { view, style };
}
