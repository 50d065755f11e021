/*
 * Builds a ranking page as one vertical list, with the filters in its header and ranks shown on
 * the cards. The selection from `useStoryHomeRankingTabView` drives the list, the filter labels
 * and the impressions alike. `useFilterImpressions` needs both that selection and the scroll
 * events, so the list's scroll handler serves two listeners.
 */
import { View } from "react-native";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { VerticalCardList } from "@/components/story/cards/VerticalCardList";
import { useReportMonthlyRanking } from "@/features/home/homePage";
import { HomeRankingTabViewHeader } from "./HomeRankingTabViewHeader";
import { RankingUpdateInfoBottomSheet } from "./RankingUpdateInfoBottomSheet";
import type { TabProps } from "./TabProps";
import { useFilterImpressions } from "./useFilterImpressions";
import { useHomeSections } from "./useHomeSections";
import { useStoryHomeRankingTabView } from "./useStoryHomeRankingTabView";

/** A ranking: its filters over the stories in their places. */
export function StoryHomeRankingTabView({ sections, ...place }: TabProps) {
  const { width } = useWindowFrame();
  const { show } = useCustomScreenTrueSheet();
  // The last section holds the ranking itself; a page needs at least one section, or rendering
  // throws.
  const section = sections.at(-1);
  if (!section) throw new Error("A page without sections");
  const { SectionElements, gridRank, handlers, listProps } = useHomeSections({ sections, ...place });
  const { list, selectedFilters, property, onChangeFilter } = useStoryHomeRankingTabView({
    section,
    ...place,
  });
  // A ranking without a "period" filter passes undefined as the name.
  useReportMonthlyRanking(place.filterName, selectedFilters.period?.name);
  // The ref goes on to the header, whose click events then carry the ids of the impressions logged
  // here.
  const { filterImpressionIdsRef, noteScroll } = useFilterImpressions("story", selectedFilters);
  return (
    <VerticalCardList
      {...list}
      {...listProps}
      onScroll={(event) => {
        // This `onScroll` comes after the spread of `listProps` and replaces the one in it, so
        // that handler has to be called by hand or the page's sections would miss the scrolling.
        listProps.onScroll(event);
        noteScroll(event);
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
      filterName={place.filterName}
      featureName="character"
      serviceDetail="home"
      onPressCard={handlers.onPressCard}
      onPressCreator={handlers.onPressCreator}
    />
  );
}
