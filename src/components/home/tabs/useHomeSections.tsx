/*
 * Turns the sections above a story grid into elements and passes on the list props and rank that
 * the grid needs. One set of press handlers serves both these sections and the grid, since it is
 * also returned to the caller.
 */
import { StoryHomeBFFSectionRenderer } from "@/components/home/sections/StoryHomeBFFSectionRenderer";
import { isCharacterCardSection } from "@/features/home/homePage";
import type { HomeSection } from "@/features/home/records";
import { usePressCharacterInfo } from "@/features/storyDetail/usePressCharacterInfo";
import { useSectionsAbove } from "./useSectionsAbove";

type Options = { sections: HomeSection[]; filterName: string; filterIndex: number };

/** What stands above the grid of a story page. */
export function useHomeSections({ sections, filterName, filterIndex }: Options) {
  const handlers = usePressCharacterInfo({ filterName });
  // Only sections that pass isCharacterCardSection are numbered: with two of them above, gridRank
  // is 3.
  const { above, gridRank, listProps } = useSectionsAbove(sections, isCharacterCardSection);
  return {
    handlers,
    gridRank,
    hasSections: above.length > 0,
    listProps,
    SectionElements: above.map((props) => (
      <StoryHomeBFFSectionRenderer
        key={props.section._id}
        {...props}
        filterName={filterName}
        filterIndex={filterIndex}
        handlers={handlers}
      />
    )),
  };
}
