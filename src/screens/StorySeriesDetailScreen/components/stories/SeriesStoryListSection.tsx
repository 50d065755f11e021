/*
 * Sets up the list of a series' own stories: it works out card sizes from the window, offers the
 * sort orders, picks the empty state and decides on the add button. The shared list section does
 * the drawing and calls back for each card, which is wrapped for tracking. List data and sorting
 * come from the caller.
 */
import Plus from "lucide-react-native/icons/plus";
import { Button } from "@/components/common/design/Button";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { SCREEN_PADDING_HORIZONTAL, SEPARATOR_WIDTH } from "@/components/common/layouts/measures";
import { SeriesSortPopover } from "@/components/series/SeriesSortPopover";
import { getStoryImageSize, useStoryGridLayout } from "@/components/story/storyLayout";
import type { ContentVisibility } from "@/features/content/records";
import type { ContentSortKey, SeriesStoryItem } from "@/features/series/records";
import { STORY_SERIES_SORT_LABEL } from "@/features/series/seriesTables";
import { deriveCharacterType, type EventProperties } from "@/services/analytics/Analytics";
import { useImpressionTracker } from "@/services/analytics/impressions";
import { SeriesStoryListEmptyState } from "./SeriesStoryListEmptyState";
import { SeriesStoryListPrivateEmptyState } from "./SeriesStoryListPrivateEmptyState";
import { StoryListSection, type StoryListState } from "./StoryListSection";
import { TrackedStoryCard } from "./TrackedStoryCard";

type SortKey = keyof typeof STORY_SERIES_SORT_LABEL;

type Props = {
  /**
   * The sort type here is wider than the keys offered below, hence the cast where its label is
   * looked up for the events.
   */
  list: StoryListState & { sort: ContentSortKey; setSort: (sort: ContentSortKey) => void };
  totalCount: number;
  /**
   * Only "private" picks the empty state that speaks of no stories yet; any other value picks the
   * one about the reader's settings.
   */
  visibility: ContentVisibility;
  /**
   * The add button needs both isOwner and showFanficSurface.
   */
  isOwner: boolean;
  showFanficSurface: boolean;
  commonEventProps: EventProperties;
  onPressStory: (story: SeriesStoryItem, impId?: string) => void;
  onPressAddStory: () => void;
};

/**
 * The popover offers the orders in this sequence. Each key must have a label in
 * STORY_SERIES_SORT_LABEL.
 */
const SORTS: SortKey[] = ["seriesOrder.asc", "createdAt.desc", "likeCount.desc", "totalMessageCount.desc"];
const OPTIONS = SORTS.map((value) => ({ value, label: STORY_SERIES_SORT_LABEL[value] }));

/** The stories that make up a series. */
export function SeriesStoryListSection({ list, visibility, isOwner, showFanficSurface, ...props }: Props) {
  const { width } = useWindowFrame();
  const { columnCount } = useStoryGridLayout();
  // One tracker serves all cards of the list, so an impression stored by a card can be found again
  // when it is pressed.
  const tracker = useImpressionTracker();
  // Takes off both side paddings and the separators between columns, one fewer than there are
  // columns: three columns have two separators.
  const gaps = 2 * SCREEN_PADDING_HORIZONTAL + SEPARATOR_WIDTH * (columnCount - 1);
  const { imageWidth, imageHeight } = getStoryImageSize((width - gaps) / columnCount);
  // The same size goes to the section for its skeletons and to each real card, so the covers do
  // not change size when the stories arrive.
  const size = { cardWidth: imageWidth, cardHeight: imageHeight };
  return (
    <StoryListSection
      {...size}
      title="작품 목록"
      totalCount={props.totalCount}
      list={list}
      columnCount={columnCount}
      sortControl={<SeriesSortPopover options={OPTIONS} sort={list.sort} onSelect={list.setSort} />}
      emptyState={
        visibility === "private" ? <SeriesStoryListPrivateEmptyState /> : <SeriesStoryListEmptyState />
      }
      footer={
        isOwner &&
        showFanficSurface && (
          <Button
            fullWidth
            variant="outline"
            leftIcon={Plus}
            label="작품 추가"
            onPress={props.onPressAddStory}
          />
        )
      }
      renderCard={(story, index) => (
        <TrackedStoryCard
          {...size}
          story={story}
          tracker={tracker}
          eventProps={{
            ...props.commonEventProps,
            character_type: deriveCharacterType(story),
            current_filter: STORY_SERIES_SORT_LABEL[list.sort as SortKey],
            rank: index + 1,
          }}
          onPressStory={props.onPressStory}
        />
      )}
    />
  );
}
