/*
 * Remembers the selected home, the genre page of each home and the filters of each section.
 * Filters sit in one flat record keyed by home, page and section; a section's sort and ranking
 * filters share an entry, so writes merge into it. The getters read the state at the time of the
 * call and don't subscribe a component, which has to select state to re-render on a change.
 */
import { create } from "zustand";
import { CONTENT_CATEGORY, type ContentCategory } from "@/lib/contentCategory";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type SavedSectionFilter = {
  /** Selected sort of a list section. */
  filteredQuery?: string;
  /** Selected option by filter key, in a ranking section. */
  rankingFilters?: Record<string, string>;
};

type HomeFilterValues = {
  selectedHomeTab: ContentCategory;
  selectedGenre: Partial<Record<ContentCategory, string>>;
  savedFilters: Record<string, SavedSectionFilter>;
};

/**
 * A tuple, so that methods can take these three as leading arguments in this order and add their
 * own after them.
 */
type Section = [home: ContentCategory, genrePageId: string, sectionId: string];

type HomeFilterState = HomeFilterValues & {
  getHomeTab: () => ContentCategory;
  saveHomeTab: (home: ContentCategory) => void;
  getGenre: (home: ContentCategory) => string | undefined;
  saveGenre: (home: ContentCategory, pageId: string) => void;
  getSavedFilteredQuery: (...section: Section) => string | undefined;
  saveFilteredQuery: (...args: [...Section, filteredQuery: string]) => void;
  getSavedRankingFilter: (...args: [...Section, filterKey: string]) => string | undefined;
  saveRankingFilter: (...args: [...Section, filterKey: string, optionKey: string]) => void;
  clearAllFilters: () => void;
};

const INITIAL_STATE: HomeFilterValues = {
  selectedHomeTab: CONTENT_CATEGORY.STORY,
  selectedGenre: {},
  savedFilters: {},
};

/**
 * ("story", "p1", "s2") gives "story_p1_s2". These keys are persisted, so with another format the
 * filters saved earlier would no longer be found.
 */
const sectionKey = (...section: Section) => section.join("_");

/** Selected home, genres and list filters. */
export const useHomeFilterStore = create<HomeFilterState>()(
  typedPersist(
    (set, get) => {
      // Merges one level deep: a new filteredQuery keeps the section's rankingFilters, but new
      // rankingFilters replace the old ones whole.
      const save = (key: string, change: SavedSectionFilter) => {
        const { savedFilters } = get();
        set({ savedFilters: { ...savedFilters, [key]: { ...savedFilters[key], ...change } } });
      };
      return {
        ...INITIAL_STATE,
        getHomeTab: () => get().selectedHomeTab,
        saveHomeTab: (selectedHomeTab) => set({ selectedHomeTab }),
        getGenre: (home) => get().selectedGenre[home],
        saveGenre: (home, pageId) => set({ selectedGenre: { ...get().selectedGenre, [home]: pageId } }),
        getSavedFilteredQuery: (...section) => get().savedFilters[sectionKey(...section)]?.filteredQuery,
        saveFilteredQuery: (home, page, section, filteredQuery) =>
          save(sectionKey(home, page, section), { filteredQuery }),
        getSavedRankingFilter: (home, page, section, filterKey) =>
          get().savedFilters[sectionKey(home, page, section)]?.rankingFilters?.[filterKey],
        saveRankingFilter(home, page, section, filterKey, optionKey) {
          const key = sectionKey(home, page, section);
          // Copies the earlier choices because save would drop them: with { period: "day" } saved,
          // choosing "all" for "gender" gives { period: "day", gender: "all" }.
          const rankingFilters = { ...get().savedFilters[key]?.rankingFilters, [filterKey]: optionKey };
          save(key, { rankingFilters });
        },
        // Resets the home tab and the genres too, not just the filters. set merges, so the methods
        // stay in place.
        clearAllFilters: () => set(INITIAL_STATE),
      };
    },
    {
      name: STORAGE_KEY.HOME_FILTER,
      // The app always starts on the story home.
      partialize: ({ selectedGenre, savedFilters }) => ({ selectedGenre, savedFilters }),
    },
  ),
);
