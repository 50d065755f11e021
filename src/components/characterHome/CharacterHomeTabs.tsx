/*
 * Holds the two page bodies of the character home, one sorted and one ranked. Both treat the last
 * section as the grid, get the content above it from `useCharacterHomeSections`, and put that
 * content in the header of one `CharacterGridCardList` so that everything scrolls together. They
 * differ in what yields the grid's `resourceUrl`: the chosen sort or the selected ranking filters.
 * A small hook for each turns that address into a character list.
 */
import { View } from "react-native";
import { CharacterGridCardList, useCharacterList } from "@/components/character/CharacterGridCardList";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { HomeGeneralTabViewHeader, useSortedQuery } from "@/components/home/tabs/GridSort";
import {
  HomeRankingTabViewHeader,
  RankingUpdateInfoBottomSheet,
  useFilterImpressions,
  useRankingFilters,
} from "@/components/home/tabs/RankingFilters";
import type { GridContext, TabProps } from "@/components/home/tabs/useSectionsAbove";
import { homeInfiniteQueries } from "@/features/content/homeQueries";
import { useReportMonthlyRanking } from "@/features/home/homePage";
import type { CharacterHomeSection } from "@/features/home/records";
import { useCharacterHomeSections } from "./CharacterHomeSections";

/**
 * The selected sort owns the address, so picking another sort changes the query's input and with
 * it the list.
 */
function useCharacterHomeGeneralTabViewFilter(context: Parameters<typeof useSortedQuery>[0]) {
  const sort = useSortedQuery(context);
  const { resourceUrl } = sort.currentQuery;
  // `enabled` comes after the spread so that it overrides any value from the query options. It
  // holds the request back while the address is empty.
  const list = useCharacterList({
    ...homeInfiniteQueries.getCharactersByResourceUrl({ resourceUrl }),
    enabled: resourceUrl !== "",
  });
  return { list, ...sort };
}

/** Sections of a genre, followed by a grid of all its characters. */
export function CharacterHomeGeneralTabView({ sections, ...context }: TabProps<CharacterHomeSection>) {
  const { width } = useWindowFrame();
  // Taken from the end because the grid follows the other sections. The throw narrows the type for
  // the code below and makes a non-empty array a precondition, which `PageContent` meets by
  // showing its empty message first.
  const section = sections.at(-1);
  if (!section) throw new Error("A page without sections");
  const above = useCharacterHomeSections(sections, context.filterName);
  // `context` carries the filter name and index along with the page's own details, and the section
  // adds its queries.
  const { list, currentQuery, onPressSelectSort } = useCharacterHomeGeneralTabViewFilter({
    section,
    ...context,
  });
  // The name of the current sort goes out with the genre name, and the same name is the single
  // entry in the grid's `currentFilter`.
  useReportMonthlyRanking(context.filterName, currentQuery.name);
  return (
    <CharacterGridCardList
      {...list}
      {...above.listProps}
      ListHeaderComponent={
        <View style={{ width, alignSelf: "center" }}>
          {above.SectionElements}
          <HomeGeneralTabViewHeader
            currentQuery={currentQuery}
            title={section.title}
            marginTop={above.hasSections ? 24 : 12}
            onPressSelectSort={onPressSelectSort}
          />
        </View>
      }
      title={section.title}
      setType={section.setType ?? ""}
      setRank={above.gridRank}
      currentFilter={[currentQuery.name]}
      filterName={context.filterName}
      onPressCard={above.handlers.onPressCard}
      onPressCreator={above.handlers.onPressCreator}
    />
  );
}

/**
 * Separates the address from the rest of the filter state: the address feeds the query here, while
 * the selection, its property and the change handler go back to the view.
 */
function useCharacterHomeRankingTabView(context: GridContext) {
  const { resourceUrl, ...filters } = useRankingFilters(context);
  // As with the sorted grid, an empty address means no request is made.
  const list = useCharacterList({
    ...homeInfiniteQueries.getCharactersByResourceUrl({ resourceUrl }),
    enabled: resourceUrl !== "",
  });
  return { list, ...filters };
}

/**
 * The general view's index has no counterpart here, so callers can't be asked for it.
 */
type Props = Omit<TabProps<CharacterHomeSection>, "filterIndex">;

/** Ranked characters with their filters. */
export function CharacterHomeRankingTabView({ sections, ...context }: Props) {
  const { width } = useWindowFrame();
  const { show } = useCustomScreenTrueSheet();
  const section = sections.at(-1);
  if (!section) throw new Error("A page without sections");
  // The whole array is passed, grid section included; splitting off what belongs above is left to
  // the hook.
  const above = useCharacterHomeSections(sections, context.filterName);
  // `selectedFilters` is an object of named filters. The header shows it, and the grid's event
  // labels are the `name` of each of its values.
  const { list, selectedFilters, property, onChangeFilter } = useCharacterHomeRankingTabView({
    section,
    ...context,
  });
  // `period` is optional, so a ranking without one reports undefined in its place.
  useReportMonthlyRanking(context.filterName, selectedFilters.period?.name);
  // The ref goes to the header and `trackScroll` to the list, so both parts must come from this
  // one call to work on the same impressions.
  const { filterImpressionIdsRef, trackScroll } = useFilterImpressions("character", selectedFilters);
  return (
    <CharacterGridCardList
      {...list}
      {...above.listProps}
      onScroll={(event) => {
        // The handler written here overrides the spread one, as later JSX props win. Both calls
        // are needed: the first keeps the sections above informed, the second serves the filters.
        above.listProps.onScroll(event);
        trackScroll(event);
      }}
      ListHeaderComponent={
        <View style={{ width, alignSelf: "center" }}>
          {above.SectionElements}
          <HomeRankingTabViewHeader
            contentCategory="character"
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
      setRank={above.gridRank}
      currentFilter={Object.values(selectedFilters).map(({ name }) => name)}
      filterName={context.filterName}
      onPressCard={above.handlers.onPressCard}
      onPressCreator={above.handlers.onPressCreator}
    />
  );
}
