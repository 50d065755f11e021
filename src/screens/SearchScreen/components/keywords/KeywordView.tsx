import { useQueryClient } from "@tanstack/react-query";
import { useEffect } from "react";
import { type BlurEvent, ScrollView, StyleSheet, View } from "react-native";
import { keepFieldFocused } from "@/components/common/design/input/keepFieldFocused";
import { SCREEN_PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { homeInfiniteQueries } from "@/features/content/homeQueries";
import { storySeriesInfiniteQueries } from "@/features/series/queries";
import { cutToFirstPage } from "@/services/query/pageEdits";
import { RealTimePopularSearch } from "./RealTimePopularSearch";
import { RecentSearch } from "./RecentSearch";

const RESULTS = [
  homeInfiniteQueries.getContentSearchResults,
  homeInfiniteQueries.getProfileSearchResults,
  homeInfiniteQueries.getTagSearchResults,
  storySeriesInfiniteQueries.getStorySeriesSearch,
];

const styles = StyleSheet.create({
  content: { paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingBottom: 40 },
});

type Props = {
  onPressKeyword: (keyword: string, entryPoint: "recent" | "popular") => void;
  onBlur: (event: BlurEvent) => void;
};

/** What to search for, while nothing is or the reader is typing. */
export function KeywordView({ onPressKeyword, onBlur }: Props) {
  const queryClient = useQueryClient();
  // The results begin at their top when they return: they needn't load again how far somebody scrolled.
  useEffect(() => {
    for (const { _def } of RESULTS)
      queryClient.setQueriesData({ queryKey: _def, type: "inactive" }, cutToFirstPage);
  }, [queryClient]);

  return (
    <ScrollView
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      {/* A press that took the focus from the field would bring the last results before it lands. */}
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
