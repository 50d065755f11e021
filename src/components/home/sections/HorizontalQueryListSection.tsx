/*
 * Shows a ranking whose period the reader can switch. The local hook takes the filters from the
 * section, lets usePeriodFilter hold the selected one, and loads the stories behind its
 * resourceUrl. The component then draws the header with the period's name, the card row or a
 * placeholder, and an optional button to the full ranking. Selecting another period changes
 * currentQuery, and with it the label, the request and the filter written to the impression log.
 * SectionProps comes in as a type import, which leaves no runtime cycle with StoryHomeSections, a
 * file that imports this component.
 */
import { View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import {
  CHARACTER_CARD_HORIZONTAL_META_HEIGHT,
  PADDING_HORIZONTAL,
} from "@/components/common/layouts/measures";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { SortSelector } from "@/components/home/SortSelector";
import { EmptyRankingSection } from "@/components/story/cards/CharacterRanking";
import { useStoryList } from "@/components/story/cards/VerticalCardList";
import { useGetStoryImageSize } from "@/components/story/storyLayout";
import { homeInfiniteQueries } from "@/features/content/homeQueries";
import type { HomeSection, HomeSectionQuery } from "@/features/home/records";
import { useGateAction } from "@/features/session/useGateAction";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { HorizontalCardList } from "./HorizontalListSection";
import type { SectionProps } from "./StoryHomeSections";
import { usePeriodFilter } from "./usePeriodFilter";

type Options = { section: HomeSection; filterIndex: number; filterName: string; isVisible: boolean };

/**
 * A shared constant, so that a section without filters passes the same array on each render. An
 * inline default would be a new array each time and look like a change to hooks that compare by
 * reference.
 */
const NO_FILTERS: HomeSectionQuery[] = [];

/** Selected period of the adult ranking, and its stories. */
function useStoryHorizontalHomeQuerySection({ section, filterIndex, filterName, isVisible }: Options) {
  const { filters = NO_FILTERS, defaultFilter, setType } = section;
  const { currentFilter: currentQuery, onPressSelectSort } = usePeriodFilter({
    filters,
    defaultFilter,
    isVisible,
    // Logs the newly chosen period under its own name. The other fields describe the section and
    // the genre it was shown in.
    onSelect: ({ name }) =>
      Analytics.logEvent("click_character_home_sort", {
        character_category: name,
        feature_name: "character",
        filter_index: filterIndex,
        filter_name: filterName,
        service_detail: "home",
        set_type: setType,
      }),
  });
  // The selected period is optional, so its URL is read with a fallback. The list hook below is
  // still called on each render, as React requires, and its enabled flag decides whether it may
  // fetch.
  const resourceUrl = currentQuery?.resourceUrl ?? "";
  const { characters, isLoading, failure, retry } = useStoryList({
    ...homeInfiniteQueries.getStoriesByResourceUrl({ resourceUrl }),
    enabled: resourceUrl !== "",
  });
  // The row shows at most 18 stories: from 30 loaded it takes the first 18, from 10 it takes all
  // 10. slice copies, so the loaded list itself is not changed. hasFailed is true for the failure
  // value "all" alone; another failure value still leads to the cards or the empty state.
  return {
    characters: characters.slice(0, 18),
    currentQuery,
    queryList: filters,
    isLoadingCharacters: isLoading,
    hasFailed: failure === "all",
    retry,
    onPressSelectSort,
  };
}

type Props = { title?: string; currentQuery?: HomeSectionQuery; onPressSelectSort: () => void };

/**
 * Title and selector both come from the parent, so this header holds no state. The label follows
 * currentQuery and changes together with the list below.
 */
const StoryHomeQueryHeader = ({ title, currentQuery, onPressSelectSort }: Props) => (
  <HStack alignItems="center" justifyContent="space-between" ph={PADDING_HORIZONTAL} pt={12} pb={20}>
    <Typo size="lg" weight="semibold" role="heading">
      {title}
    </Typo>
    <SortSelector label={currentQuery?.name ?? ""} onPress={onPressSelectSort} />
  </HStack>
);

/** Horizontal ranking for a selectable period. */
export function HorizontalQueryListSection({
  section,
  filterName,
  filterIndex,
  isVisible,
  setRank,
  handlers,
}: Omit<SectionProps, "onSectionLayout">) {
  const { title = "", tags, setType = "", getMore, filters } = section;
  const { imageHeight } = useGetStoryImageSize();
  const navigation = useRootNavigation();
  const { gateAction } = useGateAction();
  const { characters, currentQuery, isLoadingCharacters, hasFailed, retry, onPressSelectSort } =
    useStoryHorizontalHomeQuerySection({ section, filterIndex, filterName, isVisible });

  // The press goes through gateAction before it navigates. filters is optional in the section, so
  // it is checked here, and currentQuery goes along so that the detail screen receives the period
  // that is selected now.
  const openAll = gateAction(() => {
    if (!filters) return;
    navigation.navigate("AdultRankingDetailScreen", {
      filterList: filters,
      defaultFilter: currentQuery,
    });
  });

  // The card row is also used while loading with no stories, because it draws the skeleton itself.
  // With no stories and no loading, a box as high as an image plus its text area takes its place,
  // so the button below doesn't jump up. Inside it, a failure offers a retry and an empty result
  // shows the empty ranking.
  return (
    <>
      <StoryHomeQueryHeader title={title} currentQuery={currentQuery} onPressSelectSort={onPressSelectSort} />
      {characters.length || isLoadingCharacters ? (
        <HorizontalCardList
          title={title}
          tags={tags}
          data={characters}
          currentFilter={currentQuery && [currentQuery.name]}
          setType={setType}
          setRank={setRank}
          isLoading={isLoadingCharacters}
          isVisible={isVisible}
          showRanking
          showVerticalRanking
          filterName={filterName}
          onPressCard={handlers.onPressCard}
          onPressCreator={handlers.onPressCreator}
        />
      ) : (
        <View style={{ height: imageHeight + CHARACTER_CARD_HORIZONTAL_META_HEIGHT }}>
          {hasFailed ? <ListFailure onRetry={retry} /> : <EmptyRankingSection />}
        </View>
      )}
      {getMore ? (
        <View style={{ paddingHorizontal: PADDING_HORIZONTAL, paddingTop: 20 }}>
          <Button label="전체보기" variant="secondary" fullWidth onPress={openAll} />
        </View>
      ) : null}
    </>
  );
}
