/*
 * Shows the series of one user as a sortable grid and logs which cards are seen and pressed. The
 * chosen sort feeds the paged query, whose items, loading state and failure go to
 * `ProfileCardGrid`. For the owner the same `createSeries` callback is offered in two places: in
 * the empty state, and as a floating button once there are series. The number of the owner's
 * stories is queried separately and passed to `useCreateSeries`.
 */
import { range } from "es-toolkit/math/range";
import Plus from "lucide-react-native/icons/plus";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { SEPARATOR_WIDTH } from "@/components/common/layouts/measures";
import { TabbedPageButton } from "@/components/common/tabs/TabbedPage";
import { LoadingText } from "@/components/common/visuals/ShimmerSkeleton";
import { getGridFrame } from "@/components/content/CardGrid";
import { SeriesCard, SeriesCardSkeleton } from "@/components/series/SeriesCard";
import { SeriesSortPopover } from "@/components/series/SeriesSortPopover";
import { useStoryGridLayout } from "@/components/story/storyLayout";
import { myContentInfiniteQueries } from "@/features/myContent/queries";
import { useInfiniteUserStorySeries } from "@/features/series/queries";
import type { StorySeries } from "@/features/series/records";
import { STORY_SERIES_SORT_LABEL } from "@/features/series/seriesTables";
import type { UserProfile } from "@/features/userProfile/records";
import { CONTENT_CATEGORY } from "@/lib/contentCategory";
import { Analytics, deriveCharacterType } from "@/services/analytics/Analytics";
import { useImpressionTracker } from "@/services/analytics/impressions";
import { usePagedList } from "@/services/query/usePagedList";
import { EmptyTab, ProfileCardGrid } from "./ProfileCardGrid";
import { useCreateSeries } from "./useCreateSeries";

/**
 * `as const` keeps the literal strings, from which the `SeriesSort` type and the popover's options
 * are both derived. A new entry therefore extends both, and needs a label in
 * `STORY_SERIES_SORT_LABEL`.
 */
const SORTS = ["createdAt.desc", "likeCount.desc", "totalMessageCount.desc"] as const;
type SeriesSort = (typeof SORTS)[number];

const OPTIONS = SORTS.map((value) => ({ value, label: STORY_SERIES_SORT_LABEL[value] }));

type SeriesListHeaderProps = {
  /**
   * Undefined until a first page is there, which leaves `LoadingText` without a text. Zero is a
   * real count and reads `0개`.
   */
  totalCount?: number;
  sort: SeriesSort;
  onSelectSort: (sort: SeriesSort) => void;
};

const SeriesListHeader = ({ totalCount, sort, onSelectSort }: SeriesListHeaderProps) => (
  <HStack alignItems="center" justifyContent="space-between" ph={16} pt={20} pb={16}>
    <HStack gap={8}>
      <Typo size="lg" weight="semibold" leading="none">
        전체 목록
      </Typo>
      <LoadingText size="lg" weight="semibold" leading="none" fontColor="lineGray2" barWidth={32}>
        {totalCount === undefined ? undefined : `${totalCount}개`}
      </LoadingText>
    </HStack>
    <SeriesSortPopover options={OPTIONS} sort={sort} onSelect={onSelectSort} />
  </HStack>
);

/** The number of the signed-in user's stories of any visibility. */
function useMyStoryCount(enabled: boolean): number | undefined {
  // Reads just the total that comes with the first page, so no further pages are needed. `enabled`
  // is false for visitors, which keeps this query from being fetched on someone else's profile.
  const { firstPage } = usePagedList(
    {
      ...myContentInfiniteQueries.getMyContents({
        sort: "createdAt.desc",
        type: CONTENT_CATEGORY.STORY,
        visibility: undefined,
      }),
      enabled,
    },
    ({ contents }) => contents,
  );
  return firstPage?.totalCount;
}

type EmptySeriesProps = {
  /**
   * Appears only in the visitor's text; the owner is addressed without it.
   */
  nickname: string;
  /** Set on the user's own profile. */
  onPressCreate?: () => void;
};

/**
 * The presence of `onPressCreate` decides between the two versions. With it the text explains
 * series and a create button follows; without it a single sentence names the profile's user.
 */
const EmptySeries = ({ nickname, onPressCreate }: EmptySeriesProps) => (
  <EmptyTab imageSize={72} gap={16}>
    <Typo size="lg" weight="semibold" textAlign="center">
      {onPressCreate ? "아직 만들어진 시리즈가 없어요" : `${nickname}님이 발행한 시리즈가 없어요`}
    </Typo>
    {onPressCreate && (
      <>
        <Typo size="sm" leading="paragraph" fontColor="mutedForeground" textAlign="center">
          {"스토리를 시리즈로 묶어보세요.\n같은 세계관의 이야기를 소개할 수 있어요."}
        </Typo>
        <Button size="default" label="새 시리즈" leftIcon={Plus} onPress={onPressCreate} />
      </>
    )}
  </EmptyTab>
);

type SeriesListProps = { userProfile: UserProfile; isOwner: boolean };

/**
 * Used for the loaded rows and for the skeleton, so the spacing between rows stays the same when
 * the cards arrive.
 */
const ROW_GAP = 16;

const styles = StyleSheet.create({
  skeleton: { gap: ROW_GAP },
  row: { flexDirection: "row", gap: SEPARATOR_WIDTH },
});

/** The series of a profile. Its owner can create new ones here. */
export function SeriesList({ userProfile: { userId, nickname }, isOwner }: SeriesListProps) {
  const { width } = useWindowFrame();
  const columns = useStoryGridLayout();
  const { columnCount, imageWidth } = columns;
  // Part of the query's input, so choosing another sort asks for a newly ordered list instead of
  // rearranging the loaded items.
  const [sort, setSort] = useState<SeriesSort>("createdAt.desc");
  const { items, firstPage, isLoading, isFetching, failure, retry, fetchNextPage } =
    useInfiniteUserStorySeries({ userId, sort });
  const totalCount = firstPage?.totalCount;
  // `useMyStoryCount` is a hook inside the argument list and runs on each render for owners and
  // visitors alike. `isOwner` is passed in rather than tested around the call, because React needs
  // the same hooks in the same order each time.
  const createSeries = useCreateSeries({
    nickname,
    seriesCount: items.length,
    myStoryCount: useMyStoryCount(isOwner),
  });
  // Connects a press with the impression before it: the id is stored under the series' `_id` when
  // the card is seen, and looked up again when the card is pressed.
  const { addImpression, getImpId } = useImpressionTracker();

  // Gives impressions and presses the same set of properties, so the two events can be compared.
  // `rank` starts at 1, so index 0 is logged as 1, and `current_filter` is the label of the sort,
  // not its value.
  const log = (event: string, series: StorySeries, index: number, impId?: string) =>
    Analytics.logEvent(event, {
      character_count: series.storyIds.length,
      character_type: deriveCharacterType(series),
      character_user_nickname: nickname,
      current_filter: STORY_SERIES_SORT_LABEL[sort],
      feature_name: "character",
      imp_id: impId,
      is_for_funnel: false,
      is_owner: isOwner,
      is_published: series.visibility === "public",
      rank: index + 1,
      series_id: series._id,
      series_name: series.name,
      service_detail: "home",
      tab_name: "series",
    });

  // The floating button needs an owner and a count above zero. While the count is unknown it is
  // absent, and with no series the empty state brings its own button. `Boolean` also matters for
  // zero: a bare `0` would be rendered as a child, and React Native doesn't accept text outside a
  // text component.
  return (
    <>
      <ProfileCardGrid
        works={items}
        columns={columns}
        renderCard={(series, index) => (
          <SeriesCard
            series={series}
            isOwner={isOwner}
            imageLength={imageWidth}
            onPressTrack={() => log("click_series_character_card", series, index, getImpId(series._id))}
          />
        )}
        onCardImpression={(series, index, impId) => {
          // Logs and stores the same `impId`, which is what lets a later press refer to this
          // impression.
          log("imp_series_character_card", series, index, impId);
          addImpression(series._id, impId);
        }}
        header={<SeriesListHeader totalCount={totalCount} sort={sort} onSelectSort={setSort} />}
        skeleton={
          <View style={[getGridFrame(width, columns), styles.skeleton]}>
            {range(2).map((row) => (
              <View key={row} style={styles.row}>
                {range(columnCount).map((column) => (
                  <SeriesCardSkeleton key={column} imageLength={imageWidth} />
                ))}
              </View>
            ))}
          </View>
        }
        empty={<EmptySeries nickname={nickname} onPressCreate={isOwner ? createSeries : undefined} />}
        rowGap={ROW_GAP}
        isLoading={isLoading}
        isFetching={isFetching}
        failure={failure}
        retry={retry}
        fetchNextPage={fetchNextPage}
      />
      {isOwner && Boolean(totalCount) && (
        <TabbedPageButton icon={Plus} accessibilityLabel="새 시리즈" onPress={createSeries} />
      )}
    </>
  );
}
