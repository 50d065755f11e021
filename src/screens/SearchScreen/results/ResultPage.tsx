import type { ReactNode } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitLoadingIndicator } from "@/components/common/lists/ListLoading";
import { SortSelector } from "@/components/home/SortSelector";
import type { SearchEntryPoint, SearchSortFilter } from "@/features/search/records";
import { useSearchDoneLogger } from "@/features/search/SearchScreenAnalytics";
import type { SearchResultType } from "@/features/search/useSearchStore";
import { formatNumberWithCommas } from "@/lib/formatNumber";
import type { usePagedList } from "@/services/query/usePagedList";
import { SearchResultFrame } from "./SearchResultFrame";

export type ResultTabProps = {
  /** Tags have no "#". */
  query: string;
  isActive: boolean;
  entryPoint?: SearchEntryPoint;
  searchId?: string;
  handlePressPopularSearchKeyword: (keyword: string) => void;
};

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

/** Loading, error and empty states of a result tab. Logs the outcome of each search. */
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

type Props = {
  title?: string;
  totalCount: number;
  /** Undefined if the results can't be sorted. */
  currentSort?: SearchSortFilter;
  onPressSelectSort?: () => void;
};

export const SearchContentHeader = ({
  title = "검색 결과",
  totalCount,
  currentSort,
  onPressSelectSort,
}: Props) => (
  <HStack alignItems="center" justifyContent="space-between" gap={12}>
    <HStack gap={4} role="heading">
      <Typo size="base" weight="semibold" leading="none">
        {title}
      </Typo>
      <Typo size="base" weight="semibold" leading="none">
        {`${formatNumberWithCommas(totalCount)}건`}
      </Typo>
    </HStack>
    {currentSort && onPressSelectSort && (
      <SortSelector label={currentSort.name} onPress={onPressSelectSort} />
    )}
  </HStack>
);

export const SearchContentFooter = ({ isFetching }: { isFetching: boolean }) =>
  isFetching ? (
    <VStack alignItems="center" pv={24}>
      <PebbitLoadingIndicator />
    </VStack>
  ) : null;
