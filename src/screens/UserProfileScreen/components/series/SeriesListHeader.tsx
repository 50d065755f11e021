/*
 * Draws the line above the series grid, with the total on the left and the sort menu on the right.
 * The allowed sorts, their type and the menu's options derive from one list, so a new sort is
 * added there and needs a label in STORY_SERIES_SORT_LABEL.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { LateText } from "@/components/common/visuals/ShimmerSkeleton";
import { SeriesSortPopover } from "@/components/series/SeriesSortPopover";
import { STORY_SERIES_SORT_LABEL } from "@/features/series/seriesTables";

const SORTS = ["createdAt.desc", "likeCount.desc", "totalMessageCount.desc"] as const;
export type SeriesSort = (typeof SORTS)[number];

const OPTIONS = SORTS.map((value) => ({ value, label: STORY_SERIES_SORT_LABEL[value] }));

type Props = { totalCount?: number; sort: SeriesSort; onSelectSort: (sort: SeriesSort) => void };

/**
 * A count of 0 is shown as "0개"; only undefined counts as not yet known and gives LateText no
 * text.
 */
export const SeriesListHeader = ({ totalCount, sort, onSelectSort }: Props) => (
  <HStack alignItems="center" justifyContent="space-between" ph={16} pt={20} pb={16}>
    <HStack gap={8}>
      <Typo size="lg" weight="semibold" leading="none">
        전체 목록
      </Typo>
      <LateText size="lg" weight="semibold" leading="none" fontColor="lineGray2" barWidth={32}>
        {totalCount === undefined ? undefined : `${totalCount}개`}
      </LateText>
    </HStack>
    <SeriesSortPopover options={OPTIONS} sort={sort} onSelect={onSelectSort} />
  </HStack>
);
