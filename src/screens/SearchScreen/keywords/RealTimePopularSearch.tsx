import Info from "lucide-react-native/icons/info";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { BulletList } from "@/components/common/popups/BulletList";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { SheetStyle } from "@/components/common/sheets/SheetContent";
import { usePopularSearchKeywords } from "@/features/search/keywords";
import { type PopularKeywordsLocation, SearchScreenAnalytics } from "@/features/search/SearchScreenAnalytics";
import { useViewImpressionTracking } from "@/services/analytics/impressions";

const RealTimePopularSearchInfoBottomSheetContent = () => (
  <VStack gap={12} ph={20} pt={SheetStyle.normal.pt} pb={32}>
    <Typo size="lg" weight="semibold" role="heading">
      사용자별 맞춤 추천 기준
    </Typo>
    <BulletList bullets={["설정 > 개인 맞춤 설정 > 내가 찾는 콘텐츠"]} />
  </VStack>
);

type RealTimePopularSearchKeywordProps = {
  rankingNumber: number;
  keyword: string;
  onPress: (keyword: string) => void;
  type: PopularKeywordsLocation;
  isSectionVisible: boolean;
};

const HIGHLIGHTED_COUNT = 3;

const keywordStyles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8, paddingVertical: 12 },
  // Fits two digits, which keeps the keywords aligned.
  rank: { minWidth: 18 },
  keyword: { flex: 1 },
});

function RealTimePopularSearchKeyword({
  rankingNumber,
  keyword,
  onPress,
  type,
  isSectionVisible,
}: RealTimePopularSearchKeywordProps) {
  const { startTracking, reset, impIdsRef } = useViewImpressionTracking();
  useEffect(() => {
    if (!isSectionVisible) return;
    startTracking(([impId = ""]) =>
      SearchScreenAnalytics.logImpPopularSearchKeyword({ impId, keyword, rankingNumber, type }),
    );
    return reset;
  }, [isSectionVisible, type, keyword, rankingNumber, startTracking, reset]);

  const isHighlighted = rankingNumber <= HIGHLIGHTED_COUNT;
  return (
    <Pressable
      role="button"
      accessibilityLabel={`${rankingNumber}위 ${keyword}`}
      pressedEffect
      style={keywordStyles.row}
      onPress={() => {
        const impId = impIdsRef.current[0] ?? "";
        SearchScreenAnalytics.logClickPopularSearchKeyword({ impId, keyword, rankingNumber, type });
        onPress(keyword);
      }}
    >
      <Typo
        weight="semibold"
        leading="none"
        fontColor={isHighlighted ? "brandStroke" : "lineGray1"}
        style={keywordStyles.rank}
      >
        {rankingNumber}
      </Typo>
      <Typo
        weight="medium"
        leading="none"
        numberOfLines={1}
        fontColor={isHighlighted ? "primary" : "lineGray2"}
        style={keywordStyles.keyword}
      >
        {keyword}
      </Typo>
    </Pressable>
  );
}

type RealTimePopularSearchProps = {
  onPress: (keyword: string) => void;
  /** Impressions are tracked only while visible. */
  isVisible: boolean;
  type: PopularKeywordsLocation;
};

const FIRST_COLUMN_COUNT = 5;

const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingTop: 20,
    paddingBottom: 12,
  },
  columns: { flexDirection: "row", gap: 16 },
  column: { flex: 1, minWidth: 0 },
});

export function RealTimePopularSearch({ onPress, isVisible, type }: RealTimePopularSearchProps) {
  const { keywords, targetText } = usePopularSearchKeywords();
  const { show } = useCustomScreenTrueSheet();
  return (
    <View>
      <View style={styles.header}>
        <HStack gap={4}>
          {targetText ? (
            <Typo size="base" weight="semibold" leading="none" fontColor="brandStroke">
              {targetText}
            </Typo>
          ) : null}
          <Typo size="base" weight="semibold" leading="none">
            실시간 인기 검색어
          </Typo>
        </HStack>
        <ThemedIcon.Pressable
          width={20}
          color="lineGray2"
          hitSlop={12}
          accessibilityRole="button"
          accessibilityLabel="추천 기준 안내"
          onPress={() => void show({ Component: <RealTimePopularSearchInfoBottomSheetContent /> })}
        >
          <Info />
        </ThemedIcon.Pressable>
      </View>
      <View style={styles.columns}>
        {[keywords.slice(0, FIRST_COLUMN_COUNT), keywords.slice(FIRST_COLUMN_COUNT)].map((column, index) => (
          <View key={index} style={styles.column}>
            {column.map(({ keyword, ranking }) => (
              <RealTimePopularSearchKeyword
                key={`${ranking}-${keyword}`}
                keyword={keyword}
                rankingNumber={ranking}
                type={type}
                isSectionVisible={isVisible}
                onPress={onPress}
              />
            ))}
          </View>
        ))}
      </View>
    </View>
  );
}
