import type { GradientFillProps, GradientPoint } from "@/platform/gradientFillProps";

type Options = { start: GradientPoint; end: GradientPoint; angle?: number } & Pick<GradientFillProps, "size">;

/**
 * Where the gradient runs. Nothing while that depends on a size not measured yet; an upright or level one is known
 * at once, so that a darkened cover is dark in its first frame.
 */
export function getGradientLine({ start, end, angle, size }: Options) {
  const { width, height } = size;
  const isMeasured = width > 0 && height > 0;
  if (angle === undefined) {
    if (isMeasured) return { start, end, size };
    return start.x === end.x || start.y === end.y ? { start, end, size: { width: 1, height: 1 } } : undefined;
  }
  if (!isMeasured) return undefined;
  const radians = (angle * Math.PI) / 180;
  const radius = Math.hypot(width, height) / 2;
  const x = (radius * Math.cos(radians)) / width;
  const y = (radius * Math.sin(radians)) / height;
  return { start: { x: 0.5 - x, y: 0.5 - y }, end: { x: 0.5 + x, y: 0.5 + y }, size };
}
