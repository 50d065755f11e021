/*
 * Heads a result list with a title and the total on the left and, where sorting is possible, a
 * selector on the right.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { SortSelector } from "@/components/home/SortSelector";
import type { SearchSortFilter } from "@/features/search/records";
import { formatNumberWithCommas } from "@/lib/formatNumber";

type Props = {
  title?: string;
  /**
   * The total of the search, not the number of rows loaded so far. 1234 reads as 1,234.
   */
  totalCount: number;
  /** Without one the order is fixed. */
  currentSort?: SearchSortFilter;
  /**
   * The selector needs both this and currentSort. RowResults gives neither, so its header has only
   * title and count.
   */
  onPressSelectSort?: () => void;
};

/** What was found, how much of it, and in which order it stands. */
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
