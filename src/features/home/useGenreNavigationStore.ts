import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type GenreNavigationState = {
  storyGenreNavigation?: string;
  setStoryGenreNavigation: (name: string) => void;
};

/** The name of the genre last chosen in the story home. */
export const useGenreNavigationStore = create<GenreNavigationState>()(
  typedPersist(
    (set) => ({ setStoryGenreNavigation: (storyGenreNavigation) => set({ storyGenreNavigation }) }),
    { name: STORAGE_KEY.HOME_GENRE_NAVIGATION },
  ),
);
