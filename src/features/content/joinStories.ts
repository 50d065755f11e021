import { uniqBy } from "es-toolkit/array/uniqBy";
import type { StoryPage } from "./pages";

/** The stories of all pages, each once: a new story moves the others on to the next page. */
export const joinStories = (pages: StoryPage[] = []) =>
  uniqBy(
    pages.flatMap(({ stories }) => stories ?? []),
    ({ _id }) => _id,
  );
