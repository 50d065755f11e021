/*
 * Persists one genre name for the character home, in a store separate from that of the story home.
 * It is undefined until the first choice, and each later choice replaces it.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type CharacterGenreNavigationState = {
  characterGenreNavigation?: string;
  setCharacterGenreNavigation: (name: string) => void;
};

/** The name of the genre last chosen in the character home. */
export const useCharacterGenreNavigationStore = create<CharacterGenreNavigationState>()(
  typedPersist(
    (set) => ({
      setCharacterGenreNavigation: (characterGenreNavigation) => set({ characterGenreNavigation }),
    }),
    { name: STORAGE_KEY.CHARACTER_HOME_GENRE_NAVIGATION },
  ),
);
