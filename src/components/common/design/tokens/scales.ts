/**
 * Holds the raw numbers of the design system: distances, radii, borders, opacities, shadows,
 * layers and animation timing. Spacing and sizes are computed from one list of steps, the rest are
 * fixed tables. `as const` keeps the literal keys and values, from which other modules derive
 * their types.
 */
const STEPS = [
  0, 0.5, 1, 1.5, 2, 2.5, 3, 3.5, 4, 5, 6, 7, 8, 9, 10, 11, 12, 14, 16, 20, 24, 28, 32, 36, 40, 44, 48, 52,
  56, 60, 64, 72, 80, 96,
] as const;
export type ScaleStep = (typeof STEPS)[number];

const UNIT = 4;
/**
 * Step 0.5 becomes 2 and step 96 becomes 384. A number missing from the list, such as 13, has no
 * entry.
 */
const stepScale = Object.fromEntries(STEPS.map((step) => [step, step * UNIT])) as Record<ScaleStep, number>;

/**
 * Both names refer to the same object, so a change to one would show in the other.
 */
export const spacing = stepScale;
export const sizes = stepScale;

export const maxSize = {
  xs: 320,
  sm: 384,
  md: 448,
  lg: 512,
  xl: 576,
  "2xl": 672,
  "3xl": 768,
  "4xl": 896,
  "5xl": 1024,
  "6xl": 1152,
  "7xl": 1280,
  "screen-sm": 640,
  "screen-md": 768,
  "screen-lg": 1024,
  "screen-xl": 1280,
  "screen-2xl": 1536,
} as const;

export const borderRadius = { none: 0, xs: 2, s: 4, sm: 6, md: 8, lg: 12, xl: 16, full: 9999 } as const;

/**
 * The keys are names, not a factor: 200 stands for 1.33.
 */
export const borderWidth = { 50: 0.5, 100: 1, 200: 1.33, 300: 2 } as const;

export const opacity = {
  0: 0,
  5: 0.05,
  10: 0.1,
  20: 0.2,
  25: 0.25,
  30: 0.3,
  40: 0.4,
  50: 0.5,
  60: 0.6,
  70: 0.7,
  80: 0.8,
  90: 0.9,
  95: 0.95,
  100: 1,
} as const;

/**
 * Android draws from `elevation`, iOS from the other four properties.
 */
const shadow = (elevation: number, height: number, shadowOpacity: number, shadowRadius: number) => ({
  elevation,
  shadowColor: elevation ? "#000" : "transparent",
  shadowOffset: { width: 0, height },
  shadowOpacity,
  shadowRadius,
});

export const shadows = {
  none: shadow(0, 0, 0, 0),
  xs: shadow(1, 1, 0.05, 1),
  sm: shadow(2, 1, 0.1, 2),
  md: shadow(4, 4, 0.1, 6),
  lg: shadow(8, 10, 0.1, 15),
  xl: shadow(12, 20, 0.15, 25),
  "2xl": shadow(16, 25, 0.2, 50),
} as const;

export const zIndex = {
  hide: -1,
  base: 0,
  docked: 10,
  dropdown: 1000,
  sticky: 1100,
  banner: 1200,
  overlay: 1300,
  modal: 1400,
  popover: 1500,
  skipLink: 1600,
  toast: 1700,
  tooltip: 1800,
  auto: "auto",
} as const;

/**
 * The curves must stay tuples of four numbers, since they are spread into `Easing.bezier`.
 */
export const animation = {
  duration: { fastest: 50, faster: 100, fast: 150, normal: 200, slow: 300, slower: 400, slowest: 500 },
  /** Control points of a cubic Bézier curve. */
  easing: {
    linear: [0, 0, 1, 1],
    easeIn: [0.4, 0, 1, 1],
    easeOut: [0, 0, 0.2, 1],
    easeInOut: [0.4, 0, 0.2, 1],
  },
} as const;
