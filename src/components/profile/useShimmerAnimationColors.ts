import { useMemo } from "react";
import { getShimmerColors, type ShimmerColors } from "./getShimmerColors";

/** The same pair as long as the colours are the same, so that drawing anew doesn't start the glint over. */
export function useShimmerAnimationColors(colors?: string[]): ShimmerColors | undefined {
  const key = JSON.stringify(colors);
  return useMemo(() => getShimmerColors(key && JSON.parse(key)), [key]);
}
