/*
 * Fills a result tab that found nothing, with the notice and its create button above and the
 * popular words below. Both scroll together.
 */
import { ScrollView, StyleSheet } from "react-native";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { RealTimePopularSearch } from "../keywords/RealTimePopularSearch";
import { EmptySearchComponent } from "./EmptySearchComponent";

/**
 * SearchResultFrame builds its own props on these and passes them through as they are.
 */
export type SearchContentEmptyProps = {
  /** Whether the tab that found nothing is in front. */
  isActive: boolean;
  onPressPopularKeyword: (keyword: string) => void;
  searchId?: string;
};

/**
 * Growing to the full height gives space-evenly room to spread the two blocks. When they need more
 * than that, the page scrolls.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: "space-evenly",
    gap: 24,
    paddingHorizontal: PADDING_HORIZONTAL,
    paddingVertical: 24,
  },
});

/** Nothing was found: what others search for may do. */
export const SearchContentEmpty = ({
  isActive,
  onPressPopularKeyword,
  searchId,
}: SearchContentEmptyProps) => (
  <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
    <EmptySearchComponent searchId={searchId} showCreateCharacterButton />
    <RealTimePopularSearch isVisible={isActive} type="no_results_view" onPress={onPressPopularKeyword} />
  </ScrollView>
);
