/*
 * Draws a badge's title with a shimmer when its colours are valid and in the fixed colour of its
 * rank otherwise. Size, leading and weight are shared by both forms, so the text keeps its
 * typography whichever is drawn.
 */
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import { ShimmerText } from "@/components/common/visuals/ShimmerText";
import { getRankColor } from "./getRankColor";
import { useShimmerAnimationColors } from "./useShimmerAnimationColors";

export type RepresentativeBadgeTitleProps = Pick<TypoProps, "size" | "leading" | "weight"> & {
  title: string;
  colors?: string[];
  rank?: string;
};

/** A badge's title, in its own colours or in those of its rank. */
export function RepresentativeBadgeTitle({
  title,
  colors,
  rank,
  size = "sm",
  leading = "none",
  weight = "semibold",
}: RepresentativeBadgeTitleProps) {
  const shimmer = useShimmerAnimationColors(colors);
  const typography = { size, leading, weight };
  // Invalid colours count as none, so a faulty entry costs the shimmer but not the title.
  if (shimmer) {
    return (
      <ShimmerText {...typography} colors={shimmer}>
        {title}
      </ShimmerText>
    );
  }
  return (
    <Typo {...typography} textAlign="center" fontColor={getRankColor(rank)}>
      {title}
    </Typo>
  );
}
