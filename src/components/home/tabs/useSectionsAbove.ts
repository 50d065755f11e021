import { useDeferredValue, useEffect } from "react";
import type { RefreshControl } from "@/components/common/lists/RefreshFrame";
import type { HomeQuery } from "@/features/content/api";
import { useRefetchHomeData } from "@/features/content/refreshHomeData";
import type { AnyHomeSection, HomeSection } from "@/features/home/records";
import { useSectionImpressionTracking } from "@/services/analytics/impressions";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";

/** A home is pulled down to load anew. */
export function useHomeRefresh(): RefreshControl {
  const { isRefreshing, refreshHomeData } = useRefetchHomeData();
  return { refreshing: isRefreshing, onRefresh: () => void refreshHomeData() };
}

/** So many fill every screen. The others are drawn right after it is there. */
const FIRST_SECTIONS = 5;
/** About: the grid's rows are drawn when the sections leave them room on the screen. */
const SECTION_HEIGHT = 250;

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
  const refreshControl = useHomeRefresh();
  const above = sections.slice(0, -1);

  useEffect(() => {
    for (const { _id } of sections.slice(0, -1)) registerSection({ sectionId: _id });
  }, [sections, registerSection]);
  useEffect(() => {
    if (isFocused) recalculateVisibility();
  }, [isFocused, recalculateVisibility]);

  const drawnCount = useDeferredValue(above.length, FIRST_SECTIONS);
  const cardSections = above.filter(isCardSection);
  return {
    above: above.slice(0, drawnCount).map((section) => ({
      section,
      isVisible: isVisible(section._id),
      setRank: cardSections.indexOf(section) + 1 || undefined,
      onSectionLayout: handleSectionLayout,
    })),
    gridRank: cardSections.length + 1,
    listProps: {
      refreshControl,
      estimatedHeaderSize: above.length * SECTION_HEIGHT,
      onScroll: tracker.onScroll,
      onLayout: tracker.onViewportLayout,
    },
  };
}

export type TabProps<Section extends AnyHomeSection = HomeSection> = {
  filterIndex: number;
  filterName: string;
  /** At least one. */
  sections: Section[];
  homeType: HomeQuery["home"];
  genrePageId: string;
};

/** Where a page's grid stands: what a reader chose for it is kept by this. */
export type GridPlace = Pick<TabProps, "homeType" | "genrePageId"> & { section: AnyHomeSection };
