/*
 * Joins a section's period choice to the stories it selects. `usePeriodFilter` supplies the
 * current filter, its `resourceUrl` feeds `useStoryList`, and a new choice therefore leads to
 * another list on the next render.
 */
import { useStoryList } from "@/components/story/useStoryList";
import { homeInfiniteQueries } from "@/features/content/homeQueries";
import type { HomeSection, HomeSectionQuery } from "@/features/home/records";
import { Analytics } from "@/services/analytics/Analytics";
import { usePeriodFilter } from "./usePeriodFilter";

type Options = { section: HomeSection; filterIndex: number; filterName: string; isVisible: boolean };

/**
 * Shared, so a section without filters gets the same array on each render.
 */
const NONE: HomeSectionQuery[] = [];

/** The period of the adult ranking, and its stories. */
export function useStoryHorizontalHomeQuerySection({ section, filterIndex, filterName, isVisible }: Options) {
  const { filters = NONE, defaultFilter, setType } = section;
  const { currentFilter: currentQuery, onPressSelectSort } = usePeriodFilter({
    filters,
    defaultFilter,
    isVisible,
    onChoose: ({ name }) =>
      Analytics.logEvent("click_character_home_sort", {
        character_category: name,
        feature_name: "character",
        filter_index: filterIndex,
        filter_name: filterName,
        service_detail: "home",
        set_type: setType,
      }),
  });
  // With no current filter, the fallback is the very value that turns `enabled` off below, so no
  // list is asked for.
  const resourceUrl = currentQuery?.resourceUrl ?? "";
  const { characters, isLoading, failure, retry } = useStoryList({
    ...homeInfiniteQueries.getStoriesByResourceUrl({ resourceUrl }),
    enabled: resourceUrl !== "",
  });
  // At most 18 stories are handed on: 30 loaded give 18, 5 give 5. Only a failure of "all" counts
  // as failed.
  return {
    characters: characters.slice(0, 18),
    currentQuery,
    queryList: filters,
    isLoadingCharacters: isLoading,
    hasFailed: failure === "all",
    retry,
    onPressSelectSort,
  };
}
