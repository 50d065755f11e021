/*
 * Keeps the order of a series' stories as a list of ids and joins it with the loaded stories for
 * display. Pages are fetched until enough stories are there, then drags and automatic sorts
 * rewrite the order through handleReorderLocal. Nothing is sent to the editor before handleSave,
 * which stores a pending result and goes back.
 */
import { isEqual } from "es-toolkit";
import { useEffect, useRef, useState } from "react";
import { useSeriesBuilderLog } from "@/components/series/useSeriesBuilderLog";
import { PICKER_CREATE_KEY, setPendingPickerResult } from "@/features/series/editor/pendingPickerResults";
import { useMutateStorySeriesStoriesSort } from "@/features/series/mutations/useMutateStorySeriesStoriesSort";
import { storySeriesInfiniteQueries } from "@/features/series/storySeriesInfiniteQueries";
import { useGetStorySeries } from "@/features/series/useGetStorySeries";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { usePagedList } from "@/services/query/usePagedList";
import { type AutoSortKey, STORY_SERIES_AUTO_SORT_LABEL } from "./autoSortLabels";

type Options = { pickerKey: string; initialStoryIds: string[] };

const PAGE = { page_type: "reorder" };

/** The order of a series' stories, until it is handed to the editor. */
export function useStorySeriesOrder({ pickerKey, initialStoryIds }: Options) {
  const navigation = useRootNavigation();
  // PICKER_CREATE_KEY stands for a series that doesn't exist yet, so there is no id to query with.
  const isNew = pickerKey === PICKER_CREATE_KEY;
  const { data: series } = useGetStorySeries({ seriesId: isNew ? undefined : pickerKey });
  const log = useSeriesBuilderLog(series);
  const [order, setOrder] = useState(initialStoryIds);
  const [isAutoSortSheetOpen, setAutoSortSheetOpen] = useState(false);
  const sorting = useMutateStorySeriesStoriesSort();
  // Counts the sorts started. It is a ref because a running call must see the newest value, not
  // the one from its own render.
  const latestSort = useRef(0);

  // The query takes initialStoryIds, not order, so reordering doesn't change what is fetched.
  const { items, isLoading, hasNextPage, fetchNextPage, failure, retry } = usePagedList(
    storySeriesInfiniteQueries.getMySelectableStories({ storyIds: initialStoryIds }),
    ({ stories }) => stories,
  );
  // The asked-for come first, so what follows them needn't be waited for.
  const isSeriesReady =
    !isLoading && failure === undefined && (items.length >= initialStoryIds.length || !hasNextPage);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page that arrives asks for the next
  useEffect(() => {
    // items.length is among the dependencies because hasNextPage can stay true from one page to
    // the next. With 45 ids and pages of 20, the lengths 20 and 40 each ask for another page, and
    // 60 stops it.
    if (!isSeriesReady && hasNextPage) fetchNextPage();
  }, [isSeriesReady, hasNextPage, items.length]);

  const stories = new Map(items.map((story) => [story._id, story]));
  /** What isn't shown keeps its place in the series, behind the others. */
  const handleReorderLocal = (ids: string[]) =>
    setOrder((current) => [...ids, ...current.filter((id) => !ids.includes(id))]);

  /** Tells whether the list has its new order. */
  async function handleApplyAutoSort(sort: AutoSortKey) {
    log("confirm", { modal_type: "auto_sort", option: STORY_SERIES_AUTO_SORT_LABEL[sort] });
    latestSort.current += 1;
    // Taken before the await. If a second sort starts meanwhile, the first holds 1 while the
    // counter is at 2, so its late answer is dropped.
    const turn = latestSort.current;
    // The mutation tells of a failure.
    const answer = await sorting.mutateAsync({ sort, storyIds: order }).catch(() => undefined);
    if (!answer?.stories || turn !== latestSort.current) return false;
    // Ids that the answer leaves out are kept at the end: [a, b, c] with the answer [c, a] becomes
    // [c, a, b].
    handleReorderLocal(answer.stories.map(({ _id }) => _id));
    setAutoSortSheetOpen(false);
    return true;
  }
  // isEqual compares position by position, so dragging a story back to where it was disables
  // saving again. A running sort blocks it too, since the order may be about to change.
  const canSave = isSeriesReady && !sorting.isPending && !isEqual(order, initialStoryIds);
  const withLog = (button: string, act: () => void) => () => {
    log(button, PAGE);
    act();
  };

  // An id without a loaded story yields an empty array in flatMap and so takes no row, yet it
  // stays in order and is saved.
  return {
    orderedStories: order.flatMap((id) => stories.get(id) ?? []),
    isSeriesReady,
    failure,
    retry,
    canSave,
    isAutoSortSheetOpen,
    handleOpenAutoSortSheet: () => setAutoSortSheetOpen(true),
    handleCloseAutoSortSheet: () => setAutoSortSheetOpen(false),
    handleReorderLocal,
    handleApplyAutoSort,
    handleSave: withLog("save", () => {
      if (!canSave) return;
      // Stored before goBack, so the result is already there when the previous screen shows again.
      // It carries the order on entry as well as the new one.
      setPendingPickerResult(pickerKey, { mode: "order", storyIds: order, before: initialStoryIds });
      navigation.goBack();
    }),
    handleCancel: withLog("cancel", navigation.goBack),
    handleBack: withLog("back", navigation.goBack),
  };
}
