import type { HomeQuery } from "@/features/content/api";
import type { AnyHomeSection, HomeSection } from "@/features/home/records";

export type TabProps<Section extends AnyHomeSection = HomeSection> = {
  filterIndex: number;
  filterName: string;
  /** At least one. */
  sections: Section[];
  homeType: HomeQuery["home"];
  genrePageId: string;
};

/** Where a page's grid stands: what a reader chose for it is kept by this. */
export type GridPlace = Pick<TabProps, "homeType" | "genrePageId"> & { section: AnyHomeSection };
