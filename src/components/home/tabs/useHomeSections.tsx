import { useEffect } from "react";
import { StoryHomeBFFSectionRenderer } from "@/components/home/sections/StoryHomeBFFSectionRenderer";
import { isCharacterCardSection } from "@/features/home/isCharacterCardSection";
import type { HomeSection } from "@/features/home/records";
import { usePressCharacterInfo } from "@/features/storyDetail/usePressCharacterInfo";
import { useSectionImpressionTracking } from "@/services/analytics/useSectionImpressionTracking";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";

type Options = { sections: HomeSection[]; filterName: string; filterIndex: number };

/**
 * A page ends with its grid; what comes before stands above it. Sections are numbered where they show cards, and
 * tell when they are seen.
 */
export function useHomeSections({ sections, filterName, filterIndex }: Options) {
  const tracker = useSectionImpressionTracking();
  const { registerSection, recalculateVisibility, isVisible, handleSectionLayout } = tracker;
  const handlers = usePressCharacterInfo({ filterName });
  const isFocused = useIsScreenFocused();
  const above = sections.slice(0, -1);

  useEffect(() => {
    for (const { _id } of sections.slice(0, -1)) registerSection({ sectionId: _id });
  }, [sections, registerSection]);
  useEffect(() => {
    if (isFocused) recalculateVisibility();
  }, [isFocused, recalculateVisibility]);

  const cardSections = above.filter(isCharacterCardSection);
  return {
    handlers,
    gridRank: cardSections.length + 1,
    hasSections: above.length > 0,
    listProps: { onScroll: tracker.onScroll, onLayout: tracker.onViewportLayout },
    SectionElements: above.map((section) => {
      const rank = cardSections.indexOf(section) + 1;
      return (
        <StoryHomeBFFSectionRenderer
          key={section._id}
          section={section}
          filterName={filterName}
          filterIndex={filterIndex}
          isVisible={isVisible(section._id)}
          setRank={rank || undefined}
          onSectionLayout={handleSectionLayout}
          handlers={handlers}
        />
      );
    }),
  };
}
