/*
 * Builds the elements above a character grid and returns them with the list props, rank and press
 * handlers that the grid needs too.
 */
import { useSectionsAbove } from "@/components/home/tabs/useSectionsAbove";
import { usePressCharacterInfo } from "@/features/characterDetail/usePressCharacterInfo";
import type { CharacterHomeSection } from "@/features/home/records";
import { CharacterHomeBFFSectionRenderer } from "./CharacterHomeBFFSectionRenderer";
import { isCharacterCardSection } from "./isCharacterCardSection";

/** What stands above the grid of a page of characters. */
export function useCharacterHomeSections(sections: CharacterHomeSection[], filterName: string) {
  const handlers = usePressCharacterInfo({ filterName });
  const { above, gridRank, listProps } = useSectionsAbove(sections, isCharacterCardSection);
  // Callers must attach `listProps` to the list that holds `SectionElements`, and forward its
  // `onScroll` if they set their own.
  return {
    handlers,
    gridRank,
    hasSections: above.length > 0,
    listProps,
    SectionElements: above.map((props) => (
      <CharacterHomeBFFSectionRenderer
        key={props.section._id}
        {...props}
        filterName={filterName}
        handlers={handlers}
      />
    )),
  };
}
