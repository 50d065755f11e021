import type { HomeQuery } from "@/features/home/getGenreNavigations";
import type { HomeSection } from "@/features/home/records";

export type TabProps = {
  filterIndex: number;
  filterName: string;
  /** At least one. */
  sections: HomeSection[];
  homeType: HomeQuery["home"];
  genrePageId: string;
};
