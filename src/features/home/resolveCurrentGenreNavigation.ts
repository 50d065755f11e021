import type { GenreNavigation } from "./records";

type Saved = { genreNavigations: GenreNavigation[]; savedPageId?: string; currentGenreName?: string };

/** The chip of the saved page, else that of the saved name, else the first. */
export const resolveCurrentGenreNavigation = ({
  genreNavigations,
  savedPageId,
  currentGenreName,
}: Saved): GenreNavigation | undefined =>
  genreNavigations.find(({ pageId }) => pageId === savedPageId) ??
  genreNavigations.find(({ name }) => name === currentGenreName) ??
  genreNavigations[0];
