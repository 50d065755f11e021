/*
 * Defines the pages of the character home and the genres behind them. The names are joined in
 * display order, and a page's position gives both its index and its id, so inserting or moving a
 * name changes the ids after it.
 */
import type { GenreNavigation } from "@/features/home/records";
import { lookUp } from "../../../core/input";
import type { GenreName } from "../../../seed/stories/genres";

export const FIRST = "추천";
export const RANKING = "신작 랭킹";
/** Ranking of all characters, not only new ones. */
export const WHOLE_RANKING = "전체 랭킹";

/** Genres of the character home's pages. */
const GENRES: Record<string, GenreName[]> = {
  로맨스: ["romance", "romanceFantasy"],
  판타지: ["fantasy", "modernFantasy"],
  힐링: ["healing"],
  미스터리: ["mystery"],
  SF: ["sciFi"],
  무협·시대극: ["martial", "history"],
  학원: ["school"],
};

const PREFIX = "characters-";
/**
 * FIRST is characters-0, and 로맨스, after the two rankings, is characters-3.
 */
const names = [FIRST, RANKING, WHOLE_RANKING, ...Object.keys(GENRES)];

export const characterGenreNavigations: GenreNavigation[] = names.map((name, index) => ({
  index,
  name,
  pageId: `${PREFIX}${index}`,
  hasHeroBannerSection: name === FIRST,
}));

/** Undefined for pages of the story home. */
export const getCharacterGenreOfPage = (pageId: string) =>
  characterGenreNavigations.find((genre) => genre.pageId === pageId)?.name;

/**
 * FIRST and the rankings have no entry in GENRES; for the callers undefined means no limit by
 * genre.
 */
export const getGenresOf = (page: string | undefined): GenreName[] | undefined => lookUp(GENRES, page);
