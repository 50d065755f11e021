/*
 * Renders two kinds of home page for stories: a genre page with a sortable grid and a ranking page
 * with filters. Both treat the last section as the grid and pass the whole array to
 * useHomeSections, which supplies the elements for the list header, the grid's rank and the scroll
 * and layout props. The chosen sort or filters yield an address, the address drives an infinite
 * query, and the result is spread into the card list.
 */
import { View } from "react-native";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { useHomeSections } from "@/components/home/sections/StoryHomeSections";
import { useStoryList, VerticalCardList } from "@/components/story/cards/VerticalCardList";
import { homeInfiniteQueries } from "@/features/content/homeQueries";
import { useReportMonthlyRanking } from "@/features/home/homePage";
import { HomeGeneralTabViewHeader, useSortedQuery } from "./GridSort";
import {
  HomeRankingTabViewHeader,
  RankingUpdateInfoBottomSheet,
  useFilterImpressions,
  useRankingFilters,
} from "./RankingFilters";
import type { GridContext, TabProps } from "./useSectionsAbove";

/**
 * Couples the sort to its stories: the address of the current sort goes into the query options, so
 * another sort asks for another list. The sort state is returned with the list so that the header
 * and the cards agree.
 */
function useStoryHomeGeneralTabViewFilter(context: Parameters<typeof useSortedQuery>[0]) {
  const sort = useSortedQuery(context);
  const { resourceUrl } = sort.currentQuery;
  // An empty address disables the query, so nothing is requested until the sort gives a real one.
  const list = useStoryList({
    ...homeInfiniteQueries.getStoriesByResourceUrl({ resourceUrl }),
    enabled: resourceUrl !== "",
  });
  return { list, ...sort };
}

/** Sections of a genre, followed by a grid of all its stories. */
export function StoryHomeGeneralTabView({ sections, ...context }: TabProps) {
  const { width } = useWindowFrame();
  // With three sections, the third describes the grid. An empty array gives undefined here and
  // throws, since title, recoId and the rest are read from this section.
  const section = sections.at(-1);
  if (!section) throw new Error("A page without sections");
  const { SectionElements, hasSections, gridRank, handlers, listProps } = useHomeSections({
    sections,
    ...context,
  });
  const { list, currentQuery, onPressSelectSort } = useStoryHomeGeneralTabViewFilter({ section, ...context });
  return (
    <VerticalCardList
      {...list}
      {...listProps}
      ListHeaderComponent={
        <View style={{ width, alignSelf: "center" }}>
          {SectionElements}
          <HomeGeneralTabViewHeader
            currentQuery={currentQuery}
            title={section.title}
            marginTop={hasSections ? 24 : 12}
            onPressSelectSort={onPressSelectSort}
          />
        </View>
      }
      title={section.title}
      setType={section.setType ?? ""}
      setRank={gridRank}
      recoId={section.recoId}
      modelName={section.modelName}
      currentFilter={[currentQuery.name]}
      filterName={context.filterName}
      featureName="character"
      serviceDetail="home"
      onPressCard={handlers.onPressCard}
      onPressCreator={handlers.onPressCreator}
    />
  );
}

/**
 * Takes resourceUrl out of the filters because only the query needs it. The page gets the
 * remaining fields and the list.
 */
function useStoryHomeRankingTabView(context: GridContext) {
  const { resourceUrl, ...filters } = useRankingFilters(context);
  const list = useStoryList({
    ...homeInfiniteQueries.getStoriesByResourceUrl({ resourceUrl }),
    enabled: resourceUrl !== "",
  });
  return { list, ...filters };
}

/** Ranked stories with their filters. */
export function StoryHomeRankingTabView({ sections, ...context }: TabProps) {
  const { width } = useWindowFrame();
  const { show } = useCustomScreenTrueSheet();
  // The grid section also holds the filter options, so the page cannot be built without it.
  const section = sections.at(-1);
  if (!section) throw new Error("A page without sections");
  const { SectionElements, gridRank, handlers, listProps } = useHomeSections({ sections, ...context });
  const { list, selectedFilters, property, onChangeFilter } = useStoryHomeRankingTabView({
    section,
    ...context,
  });
  // A ranking that has no period filter reports undefined as its period.
  useReportMonthlyRanking(context.filterName, selectedFilters.period?.name);
  const { filterImpressionIdsRef, trackScroll } = useFilterImpressions("story", selectedFilters);
  return (
    <VerticalCardList
      {...list}
      {...listProps}
      onScroll={(event) => {
        // This prop replaces the onScroll spread in from listProps, so that handler has to be
        // called here or it would miss every scroll. The filter tracking then gets the same event.
        listProps.onScroll(event);
        trackScroll(event);
      }}
      ListHeaderComponent={
        <View style={{ width, alignSelf: "center" }}>
          {SectionElements}
          <HomeRankingTabViewHeader
            contentCategory="story"
            selectedFilters={selectedFilters}
            property={property}
            filterImpressionIdsRef={filterImpressionIdsRef}
            onChangeFilter={onChangeFilter}
            onPressRankingInfo={() => void show({ Component: <RankingUpdateInfoBottomSheet /> })}
          />
        </View>
      }
      showRanking
      title={section.title}
      setType={section.setType ?? ""}
      setRank={gridRank}
      currentFilter={Object.values(selectedFilters).map(({ name }) => name)}
      filterName={context.filterName}
      featureName="character"
      serviceDetail="home"
      onPressCard={handlers.onPressCard}
      onPressCreator={handlers.onPressCreator}
    />
  );
}
