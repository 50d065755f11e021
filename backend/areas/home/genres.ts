/*
 * Lists the pages of the story home and converts between genre names and page ids. Both directions
 * use the position in names, so its order must stay the same for saved page ids to keep their
 * meaning.
 */
import type { GenreNavigation } from "@/features/home/records";
import { genres } from "../../seed/stories/genres";

const SPECIAL = ["추천", "전체 랭킹", "취향저격"];
const ADULT = "성인";
const WITH_BANNERS: string[] = ["추천", genres.romanceFantasy, genres.modernFantasy];

const names = [...SPECIAL, ...Object.values(genres), ADULT];

export const getPageId = (name: string) => `page-${names.indexOf(name)}`;
/**
 * page-0 gives 추천. A number outside the list, or none, gives undefined.
 */
export const getGenreOfPage = (pageId: string): string | undefined => names[Number(pageId.split("-")[1])];

export const genreNavigations: GenreNavigation[] = names.map((name, index) => ({
  index,
  name,
  pageId: getPageId(name),
  hasHeroBannerSection: WITH_BANNERS.includes(name),
}));
