/*
 * Shows the number of places an entry has moved, with an arrow and a colour for the direction.
 */
import TrendingDown from "lucide-react-native/icons/trending-down";
import TrendingUp from "lucide-react-native/icons/trending-up";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

export function RankChange({ rank, previousRank }: { rank: number; previousRank?: number | null }) {
  // Covers a missing previous rank, null or undefined, as well as an unchanged one.
  if (previousRank == null || previousRank === rank) return null;
  // Rank 1 is the top, so a smaller number is a rise: 12 to 9 gives 3 places up.
  const hasRisen = rank < previousRank;
  const places = Math.abs(previousRank - rank);
  return (
    <HStack alignItems="center" gap={2} accessibilityLabel={`${places}계단 ${hasRisen ? "상승" : "하락"}`}>
      <ThemedIcon width={16} color={hasRisen ? "green" : "brand"}>
        {hasRisen ? <TrendingUp /> : <TrendingDown />}
      </ThemedIcon>
      <Typo size="xs" leading="none" weight="medium" fontColor={hasRisen ? "green" : "brand"}>
        {places}
      </Typo>
    </HStack>
  );
}
