/*
 * Overview tab that stacks short previews of stories, series, characters, profiles and tags in one
 * scroll view. useSearchAll supplies the data, and SearchResultFrame receives the page-wide
 * loading, failure and empty state. The three card sections also take part in impression tracking:
 * they get a callback to report their layout, the scroll view reports its viewport and offset, and
 * the resulting visibility goes back down as sectionVisible. Profile and tag rows are not tracked
 * this way.
 */
import { useEffect, useRef } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { ListFailure } from "@/components/common/lists/ListFailure";
import type { SearchSortFilter } from "@/features/search/records";
import { useSectionImpressionTracking } from "@/services/analytics/impressions";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import type { ResultTabProps } from "../results/ResultTabProps";
import { SearchResultFrame } from "../results/SearchResultFrame";
import { ContentPreview } from "./ContentPreview";
import { HashTagPreview } from "./HashTagPreview";
import { ProfilePreview } from "./ProfilePreview";
import { SeriesPreview } from "./SeriesPreview";
import { useSearchAll } from "./useSearchAll";

type Props = ResultTabProps & {
  isSearchingTag: boolean;
  jumpTo: (key: string) => void;
  handlePressTag: (tag: string) => void;
};

/**
 * Each id serves both the layout report and the visibility lookup, so the ids must differ from one
 * another.
 */
const SECTIONS = {
  stories: "search-all-story",
  series: "search-all-series",
  characters: "search-all-character",
} as const;
/** Always the same list: the store would take each new one for news. */
const NO_SORTS: SearchSortFilter[] = [];

const styles = StyleSheet.create({ fill: { flex: 1 }, content: { paddingVertical: 24 } });

/** A first look at all kinds of results. */
export function All({
  query,
  isSearchingTag,
  isActive,
  entryPoint,
  searchId,
  jumpTo,
  handlePressTag,
  handlePressPopularSearchKeyword,
}: Props) {
  // found keeps the page-wide flags along with storyResult and characterResult, from which just
  // the sort options are read here; the cards come from stories and characters.
  const { stories, characters, seriesResult, profileResult, tagResult, ...found } = useSearchAll({
    query,
    isSearchingTag,
    entryPoint,
    searchId,
  });
  // Handed to the tag row, which scrolls the overview to its top on a press.
  const scrollRef = useRef<ScrollView>(null);
  const isFocused = useIsScreenFocused();
  const { isVisible, handleSectionLayout, onScroll, onViewportLayout, recalculateVisibility } =
    useSectionImpressionTracking();
  // Runs again when the screen regains focus, since returning to it need not cause a scroll or
  // layout event that would update the visibility.
  useEffect(() => {
    if (isFocused) recalculateVisibility();
  }, [isFocused, recalculateVisibility]);

  // Built anew on each render so that sectionVisible carries the present answer of isVisible.
  const getSection = (sectionId: string) => ({
    query,
    isActive,
    searchId,
    jumpTo,
    sectionId,
    sectionVisible: isVisible(sectionId),
    onSectionLayout: handleSectionLayout,
  });

  // A failed story or character search affects just its own section: hasFailed implies no data, so
  // contents is empty, the preview renders nothing and ListFailure stands in its place.
  return (
    <SearchResultFrame
      error={found.error}
      hasFailed={found.hasFailed}
      isLoading={found.isLoading}
      isEmpty={found.isEmpty}
      onRetry={found.retry}
      isActive={isActive}
      searchId={searchId}
      onPressPopularKeyword={handlePressPopularSearchKeyword}
    >
      <ScrollView
        ref={scrollRef}
        style={styles.fill}
        contentContainerStyle={styles.content}
        onLayout={onViewportLayout}
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
      >
        {stories.hasFailed && (
          <ListFailure
            title="스토리를 불러오지 못했어요"
            isRetrying={stories.isRetrying}
            onRetry={stories.retry}
          />
        )}
        <ContentPreview
          {...getSection(SECTIONS.stories)}
          type="story"
          contents={stories.contents}
          totalCount={stories.totalCount}
          sortFilters={found.storyResult?.sortFilters ?? NO_SORTS}
        />
        <SeriesPreview {...getSection(SECTIONS.series)} seriesResult={seriesResult} />
        {characters.hasFailed && (
          <ListFailure
            title="캐릭터를 불러오지 못했어요"
            isRetrying={characters.isRetrying}
            onRetry={characters.retry}
          />
        )}
        <ContentPreview
          {...getSection(SECTIONS.characters)}
          type="character"
          contents={characters.contents}
          totalCount={characters.totalCount}
          sortFilters={found.characterResult?.sortFilters ?? NO_SORTS}
        />
        <ProfilePreview
          query={query}
          jumpTo={jumpTo}
          profiles={profileResult?.profiles ?? []}
          totalCount={profileResult?.totalCount ?? 0}
        />
        <HashTagPreview
          query={query}
          jumpTo={jumpTo}
          handlePressItem={handlePressTag}
          scrollRef={scrollRef}
          tags={tagResult?.tags ?? []}
          totalCount={tagResult?.totalCount ?? 0}
        />
      </ScrollView>
    </SearchResultFrame>
  );
}
