import { useEffect } from "react";
import type { AnyHomeSection } from "@/features/home/records";
import { useSectionImpressionTracking } from "@/services/analytics/useSectionImpressionTracking";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";

/**
 * A page ends with its grid; what comes before stands above it. Sections are numbered where they show cards, and
 * tell when they are seen.
 */
export function useSectionsAbove<Section extends AnyHomeSection>(
  sections: Section[],
  isCardSection: (section: Section) => boolean,
) {
  const tracker = useSectionImpressionTracking();
  const { registerSection, recalculateVisibility, isVisible, handleSectionLayout } = tracker;
  const isFocused = useIsScreenFocused();
  const above = sections.slice(0, -1);

  useEffect(() => {
    for (const { _id } of sections.slice(0, -1)) registerSection({ sectionId: _id });
  }, [sections, registerSection]);
  useEffect(() => {
    if (isFocused) recalculateVisibility();
  }, [isFocused, recalculateVisibility]);

  const cardSections = above.filter(isCardSection);
  return {
    above: above.map((section) => ({
      section,
      isVisible: isVisible(section._id),
      setRank: cardSections.indexOf(section) + 1 || undefined,
      onSectionLayout: handleSectionLayout,
    })),
    gridRank: cardSections.length + 1,
    listProps: { onScroll: tracker.onScroll, onLayout: tracker.onViewportLayout },
  };
}
