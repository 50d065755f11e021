import { useState } from "react";
import type { HomeQuery } from "@/features/content/api/getGenreNavigations";
import type { HomeSection, HomeSectionResource, RankingFilterOption } from "@/features/home/records";
import { useHomeFilterStore } from "@/features/home/useHomeFilterStore";
import { stringifyQueryParams } from "@/services/http/stringifyQueryParams";
import { useHomeStoryList } from "./useHomeStoryList";

export type SelectedFilters = Record<string, RankingFilterOption>;

type Place = { section: HomeSection; homeType: HomeQuery["home"]; genrePageId: string };

/** The saved option, else the default one, else the first. */
function getFirstFilters({ section, homeType, genrePageId }: Place): SelectedFilters {
  const { getSavedRankingFilter } = useHomeFilterStore.getState();
  const chosen = Object.entries(section.resource?.property ?? {}).flatMap(([filterKey, options]) => {
    const savedKey = options.some(({ shouldSaveLocally }) => shouldSaveLocally)
      ? getSavedRankingFilter(homeType, genrePageId, section._id, filterKey)
      : undefined;
    const option =
      options.find(({ key }) => key === savedKey) ?? options.find(({ isDefault }) => isDefault) ?? options[0];
    return option ? [[filterKey, option] as const] : [];
  });
  return Object.fromEntries(chosen);
}

export function getRankingAddress(resource: HomeSectionResource | undefined, filters: SelectedFilters) {
  if (!resource?.resourcePath) return "";
  const params = Object.assign({}, ...Object.values(filters).map(({ param }) => param));
  return stringifyQueryParams(`/${resource.resourcePath.replace(/^\//, "")}`, params);
}

/** The filters of a ranking and the stories that they give. */
export function useStoryHomeRankingTabView({ section, homeType, genrePageId }: Place) {
  const [selectedFilters, setSelectedFilters] = useState(() =>
    getFirstFilters({ section, homeType, genrePageId }),
  );
  const list = useHomeStoryList(getRankingAddress(section.resource, selectedFilters));
  return {
    ...list,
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
