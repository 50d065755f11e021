/*
 * Renders the list of a series' own stories through the shared StoryListSection, with a column
 * count that follows the window. It supplies what differs from the fan fiction list: its sort
 * options, an empty state chosen by visibility, and a button for adding stories. The parent holds
 * the list, the sort and the press handlers; this component computes the card size and creates the
 * tracker that its cards share. Changing the sort calls list.setSort, and the new items come back
 * through the list prop.
 */
import Plus from "lucide-react-native/icons/plus";
import { Button } from "@/components/common/design/Button";
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { SCREEN_PADDING_HORIZONTAL, SEPARATOR_WIDTH } from "@/components/common/layouts/measures";
import { SeriesSortPopover } from "@/components/series/SeriesSortPopover";
import { getStoryImageSize, useStoryGridLayout } from "@/components/story/storyLayout";
import type { ContentVisibility } from "@/features/content/records";
import type { ContentSortKey, SeriesStoryItem } from "@/features/series/records";
import { STORY_SERIES_SORT_LABEL } from "@/features/series/seriesTables";
import { useGateAction } from "@/features/session/useGateAction";
import { deriveCharacterType, type EventProperties } from "@/services/analytics/Analytics";
import { useImpressionTracker } from "@/services/analytics/impressions";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { TrackedStoryCard } from "./SeriesStoryCard";
import { RestOfWindow, StoryListSection, type StoryListState } from "./StoryListSection";

const SeriesStoryListPrivateEmptyState = () => (
  <RestOfWindow>
    <EmptyCase
      title="시리즈에 작품이 없어요"
      description={"스토리를 시리즈로 묶어보세요.\n같은 세계관의 이야기를 소개할 수 있어요."}
    />
  </RestOfWindow>
);

/** Shown if the user's settings hide all stories. */
function SeriesStoryListEmptyState() {
  // The button opens the settings screen where the hidden stories can be turned on. The navigation
  // is wrapped by gateAction during render, and the wrapped function is the press handler.
  const navigation = useRootNavigation();
  const { gateAction } = useGateAction();
  return (
    <RestOfWindow>
      <EmptyCase
        imageUri={EMPTY_CASE_IMAGE_URL.ADULT}
        title="시리즈에 포함된 작품을 볼 수 없어요"
        description="작품을 보려면 장르별 성인작 보기 옵션을 켜주세요"
        buttonLabel="바로가기"
        buttonVariant="outline"
        onPressButton={gateAction(() => navigation.push("PersonalizedSettingsScreen"))}
      />
    </RestOfWindow>
  );
}

/**
 * Typing SORTS with the label table's keys makes the compiler reject an option that has no label.
 * For list.sort, a plain ContentSortKey, the cast gives no such guarantee.
 */
type SortKey = keyof typeof STORY_SERIES_SORT_LABEL;

type Props = {
  list: StoryListState & { sort: ContentSortKey; setSort: (sort: ContentSortKey) => void };
  totalCount: number;
  /**
   * Chooses the empty state: "private" gives the hint to group stories into the series, and any
   * other value gives the one that points to the settings.
   */
  visibility: ContentVisibility;
  isOwner: boolean;
  /**
   * Used here just for the add button, which needs both this flag and isOwner. StoryListSection
   * places the footer below the rows, so the button doesn't show while the list is loading, failed
   * or empty.
   */
  showFanficSurface: boolean;
  commonEventProps: EventProperties;
  onPressStory: (story: SeriesStoryItem, impId?: string) => void;
  onPressAddStory: () => void;
};

/**
 * The order here is the order of the options passed to the popover. The first entry is also the
 * sort that useStorySeriesDetailContext starts with.
 */
const SORTS: SortKey[] = ["seriesOrder.asc", "createdAt.desc", "likeCount.desc", "totalMessageCount.desc"];
/**
 * Built once when the module loads, so the popover gets the same array on every render.
 */
const OPTIONS = SORTS.map((value) => ({ value, label: STORY_SERIES_SORT_LABEL[value] }));

export function SeriesStoryListSection({ list, visibility, isOwner, showFanficSurface, ...props }: Props) {
  const { width } = useWindowFrame();
  const { columnCount } = useStoryGridLayout();
  const tracker = useImpressionTracker();
  // One separator fewer than there are columns: four columns have three separators between them,
  // plus the padding on both sides. The window width isn't capped as it is for fan fiction, since
  // extra width is meant to be taken up by the changing column count.
  const gaps = 2 * SCREEN_PADDING_HORIZONTAL + SEPARATOR_WIDTH * (columnCount - 1);
  const { imageWidth, imageHeight } = getStoryImageSize((width - gaps) / columnCount);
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
