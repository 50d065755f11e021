import type { ReactNode } from "react";
import { useSearchDoneLogger } from "@/features/search/SearchScreenAnalytics";
import type { SearchResultType } from "@/features/search/useSearchStore";
import type { usePagedList } from "@/services/query/usePagedList";
import type { ResultTabProps } from "./ResultTabProps";
import { SearchResultFrame } from "./SearchResultFrame";

/** What a search has found of one kind, page by page. */
export type FoundList<Item> = ReturnType<
  typeof usePagedList<{ totalCount: number }, readonly unknown[], unknown, Item>
>;

export type ResultPageProps = ResultTabProps & {
  list: FoundList<unknown>;
  type: SearchResultType;
  tabName: string;
  isLoading?: boolean;
  children: ReactNode;
};

/** Around the results of one kind: tells of each search's outcome, and stands in where there is no list. */
export function ResultPage({
  list: { items, firstPage, error, failure, isFetching, retry },
  type,
  tabName,
  isLoading = !firstPage,
  query,
  isActive,
  entryPoint,
  searchId,
  handlePressPopularSearchKeyword,
  children,
}: ResultPageProps) {
  useSearchDoneLogger({
    type,
    tabName,
    query,
    isReady: !isFetching,
    isError: error !== null,
    totalCount: firstPage?.totalCount ?? 0,
    entryPoint,
    searchId,
  });
  return (
    <SearchResultFrame
      error={error}
      hasFailed={failure === "all"}
      isLoading={isLoading}
      isEmpty={items.length === 0}
      onRetry={retry}
      isActive={isActive}
      searchId={searchId}
      onPressPopularKeyword={handlePressPopularSearchKeyword}
    >
      {children}
    </SearchResultFrame>
  );
}
