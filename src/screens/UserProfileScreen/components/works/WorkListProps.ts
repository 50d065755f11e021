import type { ReactElement } from "react";
import type { ContentSearchItem } from "@/features/search/records";

/** What both lists of works take; they differ in their cards. */
export type WorkListProps = {
  /** The set's name in events. */
  title: string;
  isMyProfile: boolean;
  screenName: string;
  currentFilter: string[];
  contents: ContentSearchItem[];
  header: ReactElement;
  empty?: ReactElement;
  isLoading: boolean;
  isFetching: boolean;
  failure?: "all" | "next";
  retry: () => void;
  fetchNextPage: () => void;
  onPressCard: (work: ContentSearchItem, index: number, impId?: string) => void;
};
