/*
 * Draws one popular word with its rank as a pressable row, and logs when it is seen and when it is
 * pressed. While the section is visible an effect keeps impression tracking running. The press
 * reads its id from the same hook's ref, so that it can be matched to the impression.
 */
import { useEffect } from "react";
import { StyleSheet } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { type PopularKeywordsPlace, SearchScreenAnalytics } from "@/features/search/SearchScreenAnalytics";
import { useViewImpressionTracking } from "@/services/analytics/impressions";

type Props = {
  rankingNumber: number;
  keyword: string;
  onPress: (keyword: string) => void;
  type: PopularKeywordsPlace;
  isSectionVisible: boolean;
};

/**
 * Ranks 1 to 3 get the stronger colours for both number and word; 4 is the first in grey.
 */
const HIGHLIGHTED = 3;

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8, paddingVertical: 12 },
  // Two digits wide, so that the words stand in line.
  rank: { minWidth: 18 },
  keyword: { flex: 1 },
});

export function RealTimePopularSearchKeyword({
  rankingNumber,
  keyword,
  onPress,
  type,
  isSectionVisible,
}: Props) {
  const { startTracking, reset, impIdsRef } = useViewImpressionTracking();
  useEffect(() => {
    // A hidden row tracks nothing. The cleanup resets the tracking when the section hides, the
    // word or rank changes, or the row unmounts.
    if (!isSectionVisible) return;
    startTracking(([impId = ""]) =>
      SearchScreenAnalytics.logImpPopularSearchKeyword({ impId, keyword, rankingNumber, type }),
    );
    return reset;
  }, [isSectionVisible, type, keyword, rankingNumber, startTracking, reset]);

  const isHigh = rankingNumber <= HIGHLIGHTED;
  return (
    <Pressable
      role="button"
      accessibilityLabel={`${rankingNumber}위 ${keyword}`}
      pressedEffect
      style={styles.row}
      onPress={() => {
        // Read at the press rather than during render, since a ref changes without a new render.
        // It is empty if there is no id yet.
        const impId = impIdsRef.current[0] ?? "";
        SearchScreenAnalytics.logClickPopularSearchKeyword({ impId, keyword, rankingNumber, type });
        onPress(keyword);
      }}
    >
      <Typo
        weight="semibold"
        leading="none"
        fontColor={isHigh ? "brandStroke" : "lineGray1"}
        style={styles.rank}
      >
        {rankingNumber}
      </Typo>
      <Typo
        weight="medium"
        leading="none"
        numberOfLines={1}
        fontColor={isHigh ? "primary" : "lineGray2"}
        style={styles.keyword}
      >
        {keyword}
      </Typo>
    </Pressable>
  );
}
