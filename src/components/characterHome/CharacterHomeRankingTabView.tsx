/*
 * Composes a ranking page as one scrolling list, with the sections and the filter header above a
 * numbered grid. The selected filters determine the characters, the labels sent with events and
 * the state of the header. Scroll events go two ways, to the sections above and to the tracking of
 * filter impressions. Pressing the ranking info opens a sheet that explains the updates.
 */
import { View } from "react-native";
import { CharacterGridCardList } from "@/components/character/CharacterGridCardList";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import {
  HomeRankingTabViewHeader,
  RankingUpdateInfoBottomSheet,
  useFilterImpressions,
} from "@/components/home/tabs/RankingFilters";
import type { TabProps } from "@/components/home/tabs/useSectionsAbove";
import { useReportMonthlyRanking } from "@/features/home/homePage";
import type { CharacterHomeSection } from "@/features/home/records";
import { useCharacterHomeRankingTabView } from "./useCharacterHomeRankingTabView";
import { useCharacterHomeSections } from "./useCharacterHomeSections";

/**
 * A ranking is driven by its selected filters, so it has no use for the index that a general page
 * needs.
 */
type Props = Omit<TabProps<CharacterHomeSection>, "filterIndex">;

/** A ranking: its filters over the characters in their places. */
export function CharacterHomeRankingTabView({ sections, ...place }: Props) {
  const { width } = useWindowFrame();
  const { show } = useCustomScreenTrueSheet();
  // The grid's own description stands last in the array. With no sections there is nothing to
  // rank, hence the throw.
  const section = sections.at(-1);
  if (!section) throw new Error("A page without sections");
  const above = useCharacterHomeSections(sections, place.filterName);
  const { list, selectedFilters, property, onChangeFilter } = useCharacterHomeRankingTabView({
    section,
    ...place,
  });
  // The period filter can be absent, in which case undefined is reported as the name.
  useReportMonthlyRanking(place.filterName, selectedFilters.period?.name);
  const { filterImpressionIdsRef, noteScroll } = useFilterImpressions("character", selectedFilters);
  return (
    <CharacterGridCardList
      {...list}
      {...above.listProps}
      onScroll={(event) => {
        // This `onScroll` replaces the one spread in from `listProps`, so it has to forward the
        // event. Without this call the sections above would no longer receive scrolling.
        above.listProps.onScroll(event);
        noteScroll(event);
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
      filterName={place.filterName}
      onPressCard={above.handlers.onPressCard}
      onPressCreator={above.handlers.onPressCreator}
    />
  );
}
