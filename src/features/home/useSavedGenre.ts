/*
 * Joins three persisted stores into one view of a home's genre: the name from the story or the
 * character store, the page id from the filter store. With both at hand, a chip can still be found
 * by name when its page id matches none.
 */
import type { HomeQuery } from "@/features/content/api";
import type { GenreNavigation } from "./records";
import { useCharacterGenreNavigationStore } from "./useCharacterGenreNavigationStore";
import { useGenreNavigationStore } from "./useGenreNavigationStore";
import { useHomeFilterStore } from "./useHomeFilterStore";

/** The genre that a person last chose in a home, by page and by name. */
export function useSavedGenre(home: HomeQuery["home"]) {
  const isStory = home === "story";
  // Both names are read whichever home it is, since hooks must run in the same order on every
  // render.
  const storyName = useGenreNavigationStore((state) => state.storyGenreNavigation);
  const characterName = useCharacterGenreNavigationStore((state) => state.characterGenreNavigation);
  const pageId = useHomeFilterStore(({ selectedGenre }) => selectedGenre[home]);
  const saveName = (name: string) =>
    isStory
      ? useGenreNavigationStore.getState().setStoryGenreNavigation(name)
      : useCharacterGenreNavigationStore.getState().setCharacterGenreNavigation(name);
  return {
    name: isStory ? storyName : characterName,
    pageId,
    saveName,
    // Writes name and page id together, while saveName alone leaves the page id as it was.
    save(genre: GenreNavigation) {
      saveName(genre.name);
      useHomeFilterStore.getState().saveGenre(home, genre.pageId);
    },
  };
}
