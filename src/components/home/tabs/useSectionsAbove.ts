import { useDeferredValue, useEffect } from "react";
import type { RefreshControl } from "@/components/common/lists/RefreshFrame";
import type { HomeQuery } from "@/features/content/api";
import { useRefetchHomeData } from "@/features/content/refreshHomeData";
import type { AnyHomeSection, HomeSection } from "@/features/home/records";
import { useSectionImpressionTracking } from "@/services/analytics/impressions";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";

export function useHomeRefresh(): RefreshControl {
  const { isRefreshing, refreshHomeData } = useRefetchHomeData();
  return { refreshing: isRefreshing, onRefresh: () => void refreshHomeData() };
}

/** Rendered first, enough to fill any screen. */
const INITIAL_SECTION_COUNT = 5;
/** Estimated height, which delays rendering of the grid below. */
const ESTIMATED_SECTION_HEIGHT = 250;

/**
 * Sections above the grid, which is always the last one. Numbers the sections with cards and tracks
 * impressions.
 */
export function useSectionsAbove<Section extends AnyHomeSection>(
  sections: Section[],
  isCardSection: (section: Section) => boolean,
) {
  const tracker = useSectionImpressionTracking();
  const { registerSection, recalculateVisibility, isVisible, handleSectionLayout } = tracker;
  const isFocused = useIsScreenFocused();
  const refreshControl = useHomeRefresh();
  const above = sections.slice(0, -1);

  useEffect(() => {
    for (const { _id } of sections.slice(0, -1)) registerSection({ sectionId: _id });
  }, [sections, registerSection]);
  useEffect(() => {
    if (isFocused) recalculateVisibility();
  }, [isFocused, recalculateVisibility]);

  const renderedCount = useDeferredValue(above.length, INITIAL_SECTION_COUNT);
  const cardSections = above.filter(isCardSection);
  return {
    above: above.slice(0, renderedCount).map((section) => ({
      section,
      isVisible: isVisible(section._id),
      setRank: cardSections.indexOf(section) + 1 || undefined,
      onSectionLayout: handleSectionLayout,
    })),
    gridRank: cardSections.length + 1,
    listProps: {
      refreshControl,
      estimatedHeaderSize: above.length * ESTIMATED_SECTION_HEIGHT,
      onScroll: tracker.onScroll,
      onLayout: tracker.onViewportLayout,
    },
  };
}

export type TabProps<Section extends AnyHomeSection = HomeSection> = {
  filterIndex: number;
  filterName: string;
  /** Contains at least one section. */
  sections: Section[];
  homeType: HomeQuery["home"];
  genrePageId: string;
};

/** Identifies a grid, so that its selected filters can be saved. */
export type GridContext = Pick<TabProps, "homeType" | "genrePageId"> & { section: AnyHomeSection };
