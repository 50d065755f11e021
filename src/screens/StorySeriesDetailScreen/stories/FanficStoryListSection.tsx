/*
 * Renders the three-column list of a series' fan fiction by configuring the shared
 * StoryListSection. One card size is worked out per render and goes both to the section, which
 * sizes its loading skeletons with it, and to the cards drawn by renderCard. The impression
 * tracker is created here and shared by the cards, so a press can look up the ID stored when the
 * card was seen. The sort control stays up while the list loads and disappears if loading ends
 * with no items, whether the list is empty or has failed.
 */
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import {
  MAX_MOBILE_SCREEN_WIDTH,
  SCREEN_PADDING_HORIZONTAL,
  SEPARATOR_WIDTH,
} from "@/components/common/layouts/measures";
import { SeriesSortPopover } from "@/components/series/SeriesSortPopover";
import { getStoryImageSize } from "@/components/story/storyLayout";
import type { ContentSortKey, SeriesStoryItem } from "@/features/series/records";
import { FANFIC_SERIES_SORT_LABEL, FANFIC_SERIES_SORT_OPTIONS } from "@/features/series/seriesTables";
import type { EventProperties } from "@/services/analytics/Analytics";
import { useImpressionTracker } from "@/services/analytics/impressions";
import { TrackedStoryCard } from "./SeriesStoryCard";
import { RestOfWindow, StoryListSection, type StoryListState } from "./StoryListSection";

const FanficStoryListEmptyState = ({ isOwner }: { isOwner: boolean }) => (
  <RestOfWindow>
    <EmptyCase
      title="아직 2차 창작 스토리가 없어요"
      description={isOwner ? undefined : "이 시리즈의 세계관으로\n나만의 스토리를 발행해보세요"}
    />
  </RestOfWindow>
);

/**
 * The list's sort is cast to this type to look up its label. The cast checks nothing at run time:
 * a sort without a label would log current_filter as undefined.
 */
type SortKey = keyof typeof FANFIC_SERIES_SORT_LABEL;

type Props = {
  list: StoryListState & { sort: ContentSortKey; setSort: (sort: ContentSortKey) => void };
  totalCount?: number;
  isOwner: boolean;
  commonEventProps: EventProperties;
  onPressStory: (story: SeriesStoryItem, impId?: string) => void;
};

const COLUMNS = 3;
/**
 * Width that the cards can't use: the padding on both sides plus the separators, which are one
 * fewer than the columns, so two for three columns.
 */
const GAPS = 2 * SCREEN_PADDING_HORIZONTAL + SEPARATOR_WIDTH * (COLUMNS - 1);

/** Fan fiction of a series. Cards keep their phone size in wide windows. */
export function FanficStoryListSection({ list, totalCount, isOwner, commonEventProps, onPressStory }: Props) {
  // The cap comes before the division into columns, so in a wider window a card is still sized
  // from a third of the capped width less GAPS, and the rest of the row stays empty.
  const width = Math.min(useWindowFrame().width, MAX_MOBILE_SCREEN_WIDTH);
  const tracker = useImpressionTracker();
  const { imageWidth, imageHeight } = getStoryImageSize((width - GAPS) / COLUMNS);
  const size = { cardWidth: imageWidth, cardHeight: imageHeight };
  return (
    <StoryListSection
      {...size}
      title="2차 창작"
      totalCount={totalCount}
      list={list}
      columnCount={COLUMNS}
      sortControl={
        (list.isLoading || list.items.length > 0) && (
          <SeriesSortPopover options={FANFIC_SERIES_SORT_OPTIONS} sort={list.sort} onSelect={list.setSort} />
        )
      }
      emptyState={<FanficStoryListEmptyState isOwner={isOwner} />}
      renderCard={(story, index) => (
        <TrackedStoryCard
          {...size}
          isFanfic
          story={story}
          tracker={tracker}
          eventProps={{
            ...commonEventProps,
            character_type: "original_fanfic",
            current_filter: FANFIC_SERIES_SORT_LABEL[list.sort as SortKey],
            rank: index + 1,
          }}
          onPressStory={onPressStory}
        />
      )}
    />
  );
}
