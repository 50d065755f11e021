/*
 * Hands its props on to `Skeleton` with a pair of colours chosen by whether the theme is dark.
 */
import { useColors } from "@/components/common/design/hooks/useColors";
import { Skeleton, type SkeletonProps } from "./skeleton/Skeleton";

const BONES = {
  light: { boneColor: "#e5e5e1", highlightColor: "#f9f9f9" },
  dark: { boneColor: "#42413d", highlightColor: "#61605a" },
};

/** The placeholder of pictures, in the theme's colours. */
export function SkeletonWrapper(props: SkeletonProps) {
  const { isDark } = useColors();
  // Spread last, so that the pair wins over colours in `props`.
  return <Skeleton {...props} {...BONES[isDark ? "dark" : "light"]} />;
}
