/*
 * Builds a page as one vertical list: the other sections sit in the list's header, and the last
 * section supplies the grid below. `useHomeSections` gives the header content, scroll props and
 * card handlers, while `useStoryHomeGeneralTabViewFilter` gives the stories and their sort.
 */
import { View } from "react-native";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { VerticalCardList } from "@/components/story/cards/VerticalCardList";
import { HomeGeneralTabViewHeader } from "./HomeGeneralTabViewHeader";
import type { TabProps } from "./TabProps";
import { useHomeSections } from "./useHomeSections";
import { useStoryHomeGeneralTabViewFilter } from "./useStoryHomeGeneralTabViewFilter";

/** A genre's page: its sections, then all its stories. */
export function StoryHomeGeneralTabView({ sections, ...place }: TabProps) {
  const { width } = useWindowFrame();
  // The last section is the grid, so the order of `sections` matters. An empty array throws.
  const section = sections.at(-1);
  if (!section) throw new Error("A page without sections");
  // `hasSections` sets the space above the grid's title: 24 below other sections, 12 when the
  // title comes first.
  const { SectionElements, hasSections, gridRank, handlers, listProps } = useHomeSections({
    sections,
    ...place,
  });
  // The same `currentQuery` labels the header and is passed to the list as its current filter.
  const { list, currentQuery, onPressSelectSort } = useStoryHomeGeneralTabViewFilter({ section, ...place });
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
      filterName={place.filterName}
      featureName="character"
      serviceDetail="home"
      onPressCard={handlers.onPressCard}
      onPressCreator={handlers.onPressCreator}
    />
  );
}
