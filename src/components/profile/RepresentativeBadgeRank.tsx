/*
 * Draws a badge's rank as a shimmering chip when its colours are valid, and as a plain Badge in
 * the rank's colour otherwise. A disabled rank takes the plain form even with valid colours, and
 * then passes no text colour of its own.
 */
import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ShimmerText } from "@/components/common/visuals/ShimmerText";
import { getRankColor } from "./getRankColor";
import { useShimmerAnimationColors } from "./useShimmerAnimationColors";

type Props = { rank?: string; colors?: string[]; disabled?: boolean };

const styles = StyleSheet.create({
  chip: { height: 16, justifyContent: "center", paddingHorizontal: 4, borderRadius: 4 },
});

/** The letters of a badge's rank. */
export function RepresentativeBadgeRank({ rank, colors, disabled = false }: Props) {
  const theme = useColors().colors;
  const shimmer = useShimmerAnimationColors(colors);
  // An absent or empty rank draws nothing; the hooks above have run by then, as React requires.
  if (!rank) return null;
  if (disabled || !shimmer) {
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
      <ShimmerText size="2xs" leading="none" weight="medium" colors={shimmer}>
        {rank}
      </ShimmerText>
    </View>
  );
}
