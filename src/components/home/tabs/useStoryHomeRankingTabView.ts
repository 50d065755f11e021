import { useState } from "react";
import { useStoryList } from "@/components/story/useStoryList";
import type { HomeQuery } from "@/features/content/api/getGenreNavigations";
import { homeInfiniteQueries } from "@/features/content/homeInfiniteQueries";
import { getDefaultOption, getResourceAddress } from "@/features/home/getResourceAddress";
import type { HomeSection, RankingFilterOption } from "@/features/home/records";
import { useHomeFilterStore } from "@/features/home/useHomeFilterStore";

export type SelectedFilters = Record<string, RankingFilterOption>;

type Place = { section: HomeSection; homeType: HomeQuery["home"]; genrePageId: string };

/** The saved option, else the default one, else the first. */
function getFirstFilters({ section, homeType, genrePageId }: Place): SelectedFilters {
  const { getSavedRankingFilter } = useHomeFilterStore.getState();
  const chosen = Object.entries(section.resource?.property ?? {}).flatMap(([filterKey, options]) => {
    const savedKey = options.some(({ shouldSaveLocally }) => shouldSaveLocally)
      ? getSavedRankingFilter(homeType, genrePageId, section._id, filterKey)
      : undefined;
    const option = options.find(({ key }) => key === savedKey) ?? getDefaultOption(options);
    return option ? [[filterKey, option] as const] : [];
  });
  return Object.fromEntries(chosen);
}

/** The filters of a ranking and the stories that they give. */
export function useStoryHomeRankingTabView({ section, homeType, genrePageId }: Place) {
  const [selectedFilters, setSelectedFilters] = useState(() =>
    getFirstFilters({ section, homeType, genrePageId }),
  );
  const resourceUrl = getResourceAddress(section.resource, Object.values(selectedFilters));
  const list = useStoryList({
    ...homeInfiniteQueries.getStoriesByResourceUrl({ resourceUrl }),
    enabled: resourceUrl !== "",
  });
  return {
    list,
    selectedFilters,
    property: section.resource?.property ?? {},
    onChangeFilter(filterKey: string, option: RankingFilterOption) {
      setSelectedFilters((filters) => ({ ...filters, [filterKey]: option }));
      if (option.shouldSaveLocally) {
        useHomeFilterStore
          .getState()
          .saveRankingFilter(homeType, genrePageId, section._id, filterKey, option.key);
      }
    },
  };
}
