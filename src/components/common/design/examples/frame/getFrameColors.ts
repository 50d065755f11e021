/**
 * Chooses between two fixed palettes by a flag. Both are built once at load and handed out by
 * reference, so callers share them and must not change them.
 */
const LIGHT = {
  background: "#FFFFFF",
  title: "#171717",
  subTitle: "#404040",
  description: "#7A7A7D",
  divider: "#E5E5E5",
  code: { background: "#F5F5F5", border: "#E5E5E5", text: "#171717" },
  toggle: { background: "#F5F5F5", border: "#E5E5E5", text: "#171717" },
  dot: { backgroundColor: "#FFFFFF", borderWidth: 1, borderColor: "#D4D4D4" },
};

/**
 * Typed after `LIGHT`, so a key added there must be added here too. The dot has no border in this
 * mode.
 */
const DARK: typeof LIGHT = {
  background: "#0A0A0A",
  title: "#FAFAFA",
  subTitle: "#E5E5E5",
  description: "#A3A3A3",
  divider: "#404040",
  code: { background: "#1A1A1A", border: "#333333", text: "#E5E5E5" },
  toggle: { background: "#262626", border: "#404040", text: "#FAFAFA" },
  dot: { backgroundColor: "#171717", borderWidth: 0, borderColor: "#171717" },
};

/** What surrounds the examples keeps its own colours, whatever the tokens become. */
export const getFrameColors = (isDark: boolean) => (isDark ? DARK : LIGHT);
