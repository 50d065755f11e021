import { useQueryClient } from "@tanstack/react-query";
import X from "lucide-react-native/icons/x";
import { useEffect } from "react";
import { type BlurEvent, ScrollView, StyleSheet, View } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import { keepFieldFocused } from "@/components/common/design/inputParts";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { SCREEN_PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { homeInfiniteQueries } from "@/features/content/homeQueries";
import {
  useDeleteAllRecentSearchKeywords,
  useDeleteRecentSearchKeyword,
  useRecentSearchKeywords,
} from "@/features/search/keywords";
import { SearchScreenAnalytics } from "@/features/search/SearchScreenAnalytics";
import { storySeriesInfiniteQueries } from "@/features/series/queries";
import { useViewImpressionTracking } from "@/services/analytics/impressions";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { cutToFirstPage } from "@/services/query/pageEdits";
import { RealTimePopularSearch } from "./RealTimePopularSearch";

type RecentSearchKeywordProps = {
  keyword: string;
  onPress: (keyword: string) => void;
  onDelete: (keyword: string) => void;
};

function RecentSearchKeyword({ keyword, onPress, onDelete }: RecentSearchKeywordProps) {
  const isFocused = useIsScreenFocused();
  const { startTracking, reset, impIdsRef } = useViewImpressionTracking();
  useEffect(() => {
    if (!isFocused) return;
    startTracking(([impId = ""]) => SearchScreenAnalytics.logImpRecentSearchKeyword({ keyword, impId }));
    return reset;
  }, [isFocused, keyword, startTracking, reset]);

  return (
    <Chip
      variant="outline"
      label={keyword}
      rightIcon={X}
      onRightIconPress={() => onDelete(keyword)}
      onPress={() => {
        SearchScreenAnalytics.logClickRecentSearchKeyword({ keyword, impId: impIdsRef.current[0] ?? "" });
        onPress(keyword);
      }}
    />
  );
}

const recentSearchStyles = StyleSheet.create({
  block: { gap: 24, paddingVertical: 20 },
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  // Reserves one row of keywords while loading.
  keywords: { flexDirection: "row", flexWrap: "wrap", gap: 8, minHeight: 36 },
  empty: { flex: 1, alignSelf: "center" },
});

type RecentSearchProps = { onPressSearchKeyword: (keyword: string) => void };

function RecentSearch({ onPressSearchKeyword }: RecentSearchProps) {
  const { keywords, isLoading } = useRecentSearchKeywords();
  const { mutate: deleteAll } = useDeleteAllRecentSearchKeywords();
  const { mutate: deleteKeyword } = useDeleteRecentSearchKeyword();
  return (
    <View style={recentSearchStyles.block}>
      <Pressable
        role="button"
        accessibilityLabel="최근 검색어 전체 삭제"
        hitSlop={8}
        style={recentSearchStyles.header}
        onPress={() => deleteAll()}
      >
        <Typo size="base" weight="semibold" leading="none">
          최근 검색어
        </Typo>
        <Typo size="sm" weight="medium" leading="none" fontColor="lineGray1">
          전체 삭제
        </Typo>
      </Pressable>
      <View style={recentSearchStyles.keywords}>
        {keywords.map((keyword) => (
          <RecentSearchKeyword
            key={keyword}
            keyword={keyword}
            onPress={onPressSearchKeyword}
            onDelete={(recentKeyword) => deleteKeyword({ keyword: recentKeyword })}
          />
        ))}
        {keywords.length === 0 && !isLoading && (
          <Typo size="sm" fontColor="lineGray1" textAlign="center" style={recentSearchStyles.empty}>
            최근 검색어가 없어요.
          </Typo>
        )}
      </View>
    </View>
  );
}

const RESULT_QUERIES = [
  homeInfiniteQueries.getContentSearchResults,
  homeInfiniteQueries.getProfileSearchResults,
  homeInfiniteQueries.getTagSearchResults,
  storySeriesInfiniteQueries.getStorySeriesSearch,
];

const styles = StyleSheet.create({
  content: { paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingBottom: 40 },
});

type KeywordViewProps = {
  onPressKeyword: (keyword: string, entryPoint: "recent" | "popular") => void;
  onBlur: (event: BlurEvent) => void;
};

/** Recent and popular keywords, shown while the search field is focused or empty. */
export function KeywordView({ onPressKeyword, onBlur }: KeywordViewProps) {
  const queryClient = useQueryClient();
  // Cut the cached results to their first page, since they start at the top again.
  useEffect(() => {
    for (const { _def } of RESULT_QUERIES)
      queryClient.setQueriesData({ queryKey: _def, type: "inactive" }, cutToFirstPage);
  }, [queryClient]);

  return (
    <ScrollView
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      {/* Keep the field focused. Otherwise a press would show the old results before it is handled. */}
      <View {...keepFieldFocused} onBlur={onBlur}>
        <RecentSearch onPressSearchKeyword={(keyword) => onPressKeyword(keyword, "recent")} />
        <RealTimePopularSearch
          isVisible
          type="search_input_view"
          onPress={(keyword) => onPressKeyword(keyword, "popular")}
        />
      </View>
    </ScrollView>
  );
}
