/*
 * Keeps the chosen option of each ranking filter and derives the list's address from them on each
 * render. Choices start from the saved ones, and a change updates the state and, for options
 * marked so, the store.
 */
import { useState } from "react";
import { getDefaultOption, getResourceAddress } from "@/features/home/homePage";
import type { RankingFilterOption } from "@/features/home/records";
import { useHomeFilterStore } from "@/features/home/useHomeFilterStore";
import type { GridPlace } from "./TabProps";

export type SelectedFilters = Record<string, RankingFilterOption>;

/** The saved option, else the default one, else the first. */
function getFirstFilters({ section, homeType, genrePageId }: GridPlace): SelectedFilters {
  // Read once through getState, without subscribing: later changes to the store do not alter the
  // filters on screen.
  const { getSavedRankingFilter } = useHomeFilterStore.getState();
  const chosen = Object.entries(section.resource?.property ?? {}).flatMap(([filterKey, options]) => {
    const savedKey = options.some(({ shouldSaveLocally }) => shouldSaveLocally)
      ? getSavedRankingFilter(homeType, genrePageId, section._id, filterKey)
      : undefined;
    // A saved key that is no longer offered matches nothing and falls back to the default.
    const option = options.find(({ key }) => key === savedKey) ?? getDefaultOption(options);
    return option ? [[filterKey, option] as const] : [];
  });
  return Object.fromEntries(chosen);
}

/** The chosen option of each of a ranking's filters, and the address of the list that they give. */
export function useRankingFilters(place: GridPlace) {
  const { section, homeType, genrePageId } = place;
  // The initializer runs on the first render only, so a different place passed later keeps the
  // current choices.
  const [selectedFilters, setSelectedFilters] = useState(() => getFirstFilters(place));
  return {
    selectedFilters,
    resourceUrl: getResourceAddress(section.resource, Object.values(selectedFilters)),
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
