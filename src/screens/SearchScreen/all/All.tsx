/*
 * Shows the first stories, series, characters, accounts and hashtags for a query in one scrolling
 * page. `useSearchAll` supplies all the results, and the frame around the page gets the overall
 * loading, empty and failed states. Stories and characters also carry their own failure state, so
 * one of them can offer a retry while the other sections stay visible. Layout and scroll events
 * feed a shared tracker, which tells the content sections whether they are on screen.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { type ReactNode, type RefObject, useEffect, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { ListFailure } from "@/components/common/lists/ListFailure";
import type { ProfileSearchItem, SearchSortFilter, TagSearchItem } from "@/features/search/records";
import { SearchScreenAnalytics } from "@/features/search/SearchScreenAnalytics";
import { useSectionImpressionTracking } from "@/services/analytics/impressions";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { type ResultTabProps, SearchContentHeader } from "../results/ResultPage";
import { TagItem, UserProfileItem } from "../results/ResultRow";
import { SearchResultFrame } from "../results/SearchResultFrame";
import { ContentPreview, SeriesPreview } from "./ContentPreview";
import { useSearchAll } from "./useSearchAll";

type RowSectionProps = { title: string; totalCount: number; onPressAll: () => void; children: ReactNode };

const rowSectionStyles = StyleSheet.create({
  section: { gap: 12, paddingHorizontal: PADDING_HORIZONTAL, paddingBottom: 36 },
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});

/**
 * The icon is 20 wide and `hitSlop` adds 12 on each side, so it can be pressed across 44. The
 * label includes the title because several sections have the same icon.
 */
const RowSection = ({ title, totalCount, onPressAll, children }: RowSectionProps) => (
  <View style={rowSectionStyles.section}>
    <View style={rowSectionStyles.header}>
      <SearchContentHeader title={title} totalCount={totalCount} />
      <ThemedIcon.Pressable
        width={20}
        color="lineGray1"
        hitSlop={12}
        accessibilityRole="button"
        accessibilityLabel={`${title} 전체보기`}
        onPress={onPressAll}
      >
        <ChevronRight />
      </ThemedIcon.Pressable>
    </View>
    <View>{children}</View>
  </View>
);

type ProfilePreviewProps = {
  query: string;
  /**
   * Receives the key of the tab to open; this section passes "user", which has to match a key of
   * the result tabs.
   */
  jumpTo?: (key: string) => void;
  profiles: ProfileSearchItem[];
  totalCount: number;
};

function ProfilePreview({ query, jumpTo, profiles, totalCount }: ProfilePreviewProps) {
  const navigation = useRootNavigation();
  // Hides the header as well, so no title with a count of 0 appears. This also covers results that
  // haven't arrived, since the caller then passes an empty list.
  if (profiles.length === 0) return null;
  return (
    <RowSection title="계정" totalCount={totalCount} onPressAll={() => jumpTo?.("user")}>
      {profiles.map((profile) => (
        <UserProfileItem
          key={`${query}-${profile._id}`}
          profile={profile}
          onPressItem={({ nickname, zorliUid }) => {
            // The row's key includes the query, so a profile found by two searches in a row gets a
            // new row instead of keeping the old one's state.
            SearchScreenAnalytics.logPressProfileItem({ nickname });
            // `push` adds a screen even if another profile is already open in the stack, so going
            // back returns to these results.
            navigation.push("UserProfileScreen", { zorliUid });
          }}
        />
      ))}
    </RowSection>
  );
}

type HashTagPreviewProps = {
  query: string;
  jumpTo?: (key: string) => void;
  handlePressItem: (tag: string) => void;
  /** Scrolls to the top when a tag is pressed. */
  scrollRef: RefObject<ScrollView | null>;
  tags: TagSearchItem[];
  totalCount: number;
};

function HashTagPreview({
  query,
  jumpTo,
  handlePressItem,
  scrollRef,
  tags,
  totalCount,
}: HashTagPreviewProps) {
  // As with accounts, no tags means no section at all.
  if (tags.length === 0) return null;
  return (
    <RowSection title="해시태그" totalCount={totalCount} onPressAll={() => jumpTo?.("tag")}>
      {tags.map((item) => (
        <TagItem
          key={`${query}-${item.tag}`}
          item={item}
          onPressItem={({ tag }) => {
            // Logs the query that led to the tag, not the tag itself.
            SearchScreenAnalytics.logPressTagItem({ query });
            // If the list stays mounted for the tag's search, its old offset would otherwise
            // remain and the new results would open partway down.
            scrollRef.current?.scrollTo({ y: 0, animated: true });
            handlePressItem(tag);
          }}
        />
      ))}
    </RowSection>
  );
}

type AllProps = ResultTabProps & {
  isSearchingTag: boolean;
  jumpTo: (key: string) => void;
  handlePressTag: (tag: string) => void;
};

/**
 * Each id is used both to report a section's layout and to ask whether it is visible, so the ids
 * must differ from each other. Accounts and hashtags have none because their visibility isn't
 * tracked.
 */
const SECTIONS = {
  stories: "search-all-story",
  series: "search-all-series",
  characters: "search-all-character",
} as const;
/** A constant, so that the store isn't updated on each render. */
const NO_SORTS: SearchSortFilter[] = [];

const styles = StyleSheet.create({ fill: { flex: 1 }, content: { paddingVertical: 24 } });

/** Overview with the first results of each type. */
export function All({
  query,
  isSearchingTag,
  isActive,
  entryPoint,
  searchId,
  jumpTo,
  handlePressTag,
  handlePressPopularSearchKeyword,
}: AllProps) {
  // `found` keeps the rest: the overall flags, `retry`, and the story and character results that
  // hold the sort filters. Results can be undefined, so the sections below fall back to empty
  // lists and counts of 0.
  const { stories, characters, seriesResult, profileResult, tagResult, ...found } = useSearchAll({
    query,
    isSearchingTag,
    entryPoint,
    searchId,
  });
  // Shared with the hashtag section, which scrolls this list from inside a row.
  const scrollRef = useRef<ScrollView>(null);
  const isFocused = useIsScreenFocused();
  // Visibility comes from three inputs: the viewport's size, each section's position and the
  // scroll offset. Leaving out one of these handlers below would make `isVisible` work with
  // missing or old values. The throttle of 16 ms allows about one scroll event per frame at 60
  // frames a second.
  const { isVisible, handleSectionLayout, onScroll, onViewportLayout, recalculateVisibility } =
    useSectionImpressionTracking();
  useEffect(() => {
    // Coming back to the screen causes no layout or scroll event, so visibility has to be worked
    // out again by hand.
    if (isFocused) recalculateVisibility();
  }, [isFocused, recalculateVisibility]);

  // Collects the props that the story, series and character sections share. `isVisible` is read
  // during render, so a section learns of a change when this component renders again.
  const getSection = (sectionId: string) => ({
    query,
    isActive,
    searchId,
    jumpTo,
    sectionId,
    sectionVisible: isVisible(sectionId),
    onSectionLayout: handleSectionLayout,
  });

  // `found.hasFailed` describes the search as a whole and goes to the frame; the `hasFailed` of
  // stories or characters only adds a failure notice above its own section.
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
