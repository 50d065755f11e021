import type { SearchEntryPoint } from "@/features/search/records";

/** What every result tab is told. */
export type ResultTabProps = {
  /** A tag comes without its "#". */
  query: string;
  /** Whether the tab is in front. */
  isActive: boolean;
  entryPoint?: SearchEntryPoint;
  searchId?: string;
  handlePressPopularSearchKeyword: (keyword: string) => void;
};
