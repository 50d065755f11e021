/*
 * Shows the popular search words as ranked rows in two columns, under a header whose icon opens a
 * sheet on how the recommendations are made. The words come from usePopularSearchKeywords. Each
 * becomes a row that is told the place and the visibility for its logging, and that hands its word
 * back through onPress. This block neither searches nor logs by itself: the parent decides what a
 * press does and when the block counts as seen.
 */
import Info from "lucide-react-native/icons/info";
import { StyleSheet, View } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { usePopularSearchKeywords } from "@/features/search/keywords";
import type { PopularKeywordsPlace } from "@/features/search/SearchScreenAnalytics";
import { RealTimePopularSearchInfoBottomSheetContent } from "./RealTimePopularSearchInfoBottomSheetContent";
import { RealTimePopularSearchKeyword } from "./RealTimePopularSearchKeyword";

type Props = {
  onPress: (keyword: string) => void;
  /** Whether the block counts as seen. */
  isVisible: boolean;
  /**
   * The rows log it with each impression and press, so that the same word can be told apart by
   * where it was shown.
   */
  type: PopularKeywordsPlace;
};

/**
 * The split goes by position in the list, not by the ranking value: of ten words the first five
 * stand on the left, the rest on the right. With five or fewer the right column is empty but keeps
 * its half of the width.
 */
const FIRST_COLUMN = 5;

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

export function RealTimePopularSearch({ onPress, isVisible, type }: Props) {
  // Without a targetText the header begins with the fixed title.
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
        {[keywords.slice(0, FIRST_COLUMN), keywords.slice(FIRST_COLUMN)].map((column, index) => (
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
