export type GradientPoint = { x: number; y: number };

/** Points are fractions of the box; they may lie outside of it. */
export type GradientFillProps = {
  colors: string[];
  locations?: number[];
  start: GradientPoint;
  end: GradientPoint;
  /** The box that is filled. Only a slanting gradient depends on it. */
  size: { width: number; height: number };
};
