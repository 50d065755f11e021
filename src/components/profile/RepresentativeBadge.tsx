/*
 * Draws a user's badge as a title, as a title with its image, or as a small rank chip. Title and
 * rank share one decision: valid badge colours give shimmering text, and otherwise the rank picks
 * a fixed colour token. The colours go through a memoizing hook first, so parents may pass a fresh
 * array on each render.
 */
import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { Image } from "@/components/common/images/Image";
import { ShimmerText } from "@/components/common/visuals/ShimmerText";
import type { BadgeRank } from "@/features/userProfile/records";
import { getShimmerColors, type ShimmerColors } from "./getShimmerColors";

/** Returns the same object for equal colours: a new one would restart the animation. */
function useShimmerAnimationColors(colors?: string[]): ShimmerColors | undefined {
  // Without colours the key is undefined, and the check below then skips JSON.parse, which would
  // throw on it.
  const key = JSON.stringify(colors);
  // Memoized by content, not by identity: two separate arrays holding "#FFD700" share one key and
  // so one result, with that colour as both dark and light.
  return useMemo(() => getShimmerColors(key && JSON.parse(key)), [key]);
}

const RANK_COLORS: Record<BadgeRank, ColorToken> = {
  N: "lineGray2",
  R: "green",
  SR: "blue",
  SSR: "brandStroke",
};

/**
 * The own-property check keeps unknown ranks and inherited names such as "toString" from reaching
 * the lookup. "SSR" gives brandStroke, while "X" or no rank gives the lineGray2 of N.
 */
const getRankColor = (rank?: string): ColorToken =>
  rank && Object.hasOwn(RANK_COLORS, rank) ? RANK_COLORS[rank as BadgeRank] : RANK_COLORS.N;

type RepresentativeBadgeTitleProps = Pick<TypoProps, "size" | "leading" | "weight"> & {
  title: string;
  colors?: string[];
  rank?: string;
};

/** A badge's title in its own colours, or in the colour of its rank. */
export function RepresentativeBadgeTitle({
  title,
  colors,
  rank,
  size = "sm",
  leading = "none",
  weight = "semibold",
}: RepresentativeBadgeTitleProps) {
  const shimmerColors = useShimmerAnimationColors(colors);
  const typography = { size, leading, weight };
  // Missing or invalid colours end up here as undefined and fall through to the plain title.
  if (shimmerColors) {
    return (
      <ShimmerText {...typography} colors={shimmerColors}>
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

/** The badge beside a user's name. */
export const RepresentativeBadge = ({
  image,
  ...title
}: RepresentativeBadgeTitleProps & { image: string }) => (
  <HStack alignItems="center" gap={4}>
    <RepresentativeBadgeTitle {...title} />
    <Image uri={image} width={16} height={16} />
  </HStack>
);

type RankProps = { rank?: string; colors?: string[]; disabled?: boolean };

const styles = StyleSheet.create({
  chip: { height: 16, justifyContent: "center", paddingHorizontal: 4, borderRadius: 4 },
});

export function RepresentativeBadgeRank({ rank, colors, disabled = false }: RankProps) {
  const theme = useColors().colors;
  const shimmerColors = useShimmerAnimationColors(colors);
  // Comes after the hooks so that their order holds when a rank appears or goes away.
  if (!rank) return null;
  // Disabled wins over valid colours. Its text colour is left undefined, so the Badge settles it
  // instead of the rank.
  if (disabled || !shimmerColors) {
    return (
      <Badge
        label={rank}
        size="small"
        type="secondary"
        textColor={disabled ? undefined : getRankColor(rank)}
      />
    );
  }
  return (
    <View style={[styles.chip, { backgroundColor: theme.accent }]}>
      <ShimmerText size="2xs" leading="none" weight="medium" colors={shimmerColors}>
        {rank}
      </ShimmerText>
    </View>
  );
}
