/*
 * Composes a genre page as one scrolling list: the sections and the sort header form the list's
 * header, and the character grid follows. The last section supplies the grid's title, set type and
 * query, while `useCharacterHomeSections` prepares what stands above. Choosing a sort changes
 * `currentQuery`, which feeds the list, the header and the event labels together.
 */
import { View } from "react-native";
import { CharacterGridCardList } from "@/components/character/CharacterGridCardList";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { HomeGeneralTabViewHeader } from "@/components/home/tabs/GridSort";
import type { TabProps } from "@/components/home/tabs/useSectionsAbove";
import { useReportMonthlyRanking } from "@/features/home/homePage";
import type { CharacterHomeSection } from "@/features/home/records";
import { useCharacterHomeGeneralTabViewFilter } from "./useCharacterHomeGeneralTabViewFilter";
import { useCharacterHomeSections } from "./useCharacterHomeSections";

/** A genre's page: its sections, then all its characters. */
export function CharacterHomeGeneralTabView({ sections, ...place }: TabProps<CharacterHomeSection>) {
  const { width } = useWindowFrame();
  // The last section describes the grid, so the order of `sections` matters. An empty array throws
  // below; callers have to deal with an empty page before rendering this.
  const section = sections.at(-1);
  if (!section) throw new Error("A page without sections");
  // Its handlers also serve the grid's cards, so cards above and within the grid respond to
  // presses in the same way.
  const above = useCharacterHomeSections(sections, place.filterName);
  const { list, currentQuery, onPressSelectSort } = useCharacterHomeGeneralTabViewFilter({
    section,
    ...place,
  });
  useReportMonthlyRanking(place.filterName, currentQuery.name);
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
      filterName={place.filterName}
      onPressCard={above.handlers.onPressCard}
      onPressCreator={above.handlers.onPressCreator}
    />
  );
}
