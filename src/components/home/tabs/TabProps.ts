import type { HomeQuery } from "@/features/content/api/getGenreNavigations";
import type { HomeSection } from "@/features/home/records";

export type TabProps = {
  filterIndex: number;
  filterName: string;
  /** At least one. */
  sections: HomeSection[];
  homeType: HomeQuery["home"];
  genrePageId: string;
};
