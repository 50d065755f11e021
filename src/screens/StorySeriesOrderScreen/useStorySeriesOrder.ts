/*
 * Holds the order of a series' stories as ids, along with the state of the auto sort sheet. It
 * loads the full list page by page before it calls the series ready, and looks up each id among
 * the loaded stories for display. A drag or an automatic sort replaces the order; handleSave
 * stores it as a pending result and goes back, while cancel and back leave without storing
 * anything.
 */
import { isEqual } from "es-toolkit";
import { useEffect, useState } from "react";
import { useSeriesBuilderLog } from "@/components/series/builderParts";
import { PICKER_CREATE_KEY, setPendingPickerResult } from "@/features/series/editor";
import { useMutateStorySeriesStoriesSort } from "@/features/series/mutations";
import { storySeriesInfiniteQueries, useGetStorySeries } from "@/features/series/queries";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { usePagedList } from "@/services/query/usePagedList";

export const STORY_SERIES_AUTO_SORT_LABEL = {
  "firstPublicAt.desc": "최신순",
  "likeCount.desc": "좋아요 많은 순",
  "totalMessageCount.desc": "대화 많은 순",
} as const;

export type AutoSortKey = keyof typeof STORY_SERIES_AUTO_SORT_LABEL;

type Options = { pickerKey: string; initialStoryIds: string[] };

const PAGE = { page_type: "reorder" };

/** Order of the stories until it is passed to the editor. */
export function useStorySeriesOrder({ pickerKey, initialStoryIds }: Options) {
  const navigation = useRootNavigation();
  // A series still being created has no id, so its query gets undefined.
  const isNew = pickerKey === PICKER_CREATE_KEY;
  const { data: series } = useGetStorySeries({ seriesId: isNew ? undefined : pickerKey });
  const log = useSeriesBuilderLog(series);
  const [order, setOrder] = useState(initialStoryIds);
  const [isAutoSortSheetOpen, setAutoSortSheetOpen] = useState(false);
  const sorting = useMutateStorySeriesStoriesSort();

  // Queried with the order on entry, so a later reorder doesn't change the query.
  const { items, isLoading, hasNextPage, fetchNextPage, failure, retry } = usePagedList(
    storySeriesInfiniteQueries.getMySelectableStories({ storyIds: initialStoryIds }),
    ({ stories }) => stories,
  );
  // Requires the last page, so no row is shown or sortable while pages are still to come.
  const isSeriesReady = !isLoading && !hasNextPage && failure === undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: load all pages
  useEffect(() => {
    // hasNextPage can stay true after a page arrives. The effect then runs again only because
    // items.length has grown.
    if (hasNextPage) fetchNextPage();
  }, [hasNextPage, items.length]);

  // Lets orderedStories find a story by id without searching the list for each one.
  const stories = new Map(items.map((story) => [story._id, story]));

  /** Returns whether the order has changed. */
  async function handleApplyAutoSort(sort: AutoSortKey) {
    log("confirm", { modal_type: "auto_sort", option: STORY_SERIES_AUTO_SORT_LABEL[sort] });
    // The mutation shows the error.
    const answer = await sorting.mutateAsync({ sort, storyIds: order }).catch(() => undefined);
    // Covers both a failed call, turned into undefined by the catch, and an answer without
    // stories. The sheet stays open in either case.
    if (!answer?.stories) return false;
    setOrder(answer.stories.map(({ _id }) => _id));
    setAutoSortSheetOpen(false);
    return true;
  }
  // The comparison heeds position: [b, a] differs from [a, b], and moving the story back makes
  // them equal again. While a sort is pending, saving is off, as its answer would replace the
  // order.
  const canSave = isSeriesReady && !sorting.isPending && !isEqual(order, initialStoryIds);
  // Builds a handler that logs the button first and then acts, so the entry is written before any
  // navigation.
  const withLog = (button: string, act: () => void) => () => {
    log(button, PAGE);
    act();
  };

  return {
    orderedStories: order.flatMap((id) => stories.get(id) ?? []),
    isSeriesReady,
    failure,
    retry,
    canSave,
    isAutoSortSheetOpen,
    handleOpenAutoSortSheet: () => setAutoSortSheetOpen(true),
    handleCloseAutoSortSheet: () => setAutoSortSheetOpen(false),
    handleReorderLocal: setOrder,
    handleApplyAutoSort,
    handleSave: withLog("save", () => {
      // The press has been logged by now, even when nothing is saved.
      if (!canSave) return;
      // Has to come before goBack, so that the result is waiting when the previous screen returns.
      setPendingPickerResult(pickerKey, { mode: "order", storyIds: order });
      navigation.goBack();
    }),
    handleCancel: withLog("cancel", navigation.goBack),
    handleBack: withLog("back", navigation.goBack),
  };
}
