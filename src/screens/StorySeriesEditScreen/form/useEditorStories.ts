/*
 * Turns the chosen story ids into rows. Stories handed in at the start are used directly; other
 * ids are collected in a request list, whose pages are fetched one after another until each id has
 * a summary or no page is left.
 */
import { keepPreviousData } from "@tanstack/react-query";
import { useEffect, useState } from "react";
import { storySeriesInfiniteQueries } from "@/features/series/queries";
import type { SelectableStory, SeriesEditStorySummary } from "@/features/series/records";
import { usePagedList } from "@/services/query/usePagedList";

const summarise = (story: SelectableStory): SeriesEditStorySummary => ({
  ...story,
  portraitImage: story.portraitImage ?? null,
  tags: story.tags ?? [],
});

/** What the rows of the chosen stories show. */
export function useEditorStories(storyIds: string[], initialStories: SeriesEditStorySummary[] = []) {
  const given = initialStories.map(({ _id }) => _id);
  const [requested, setRequested] = useState<string[]>([]);
  const added = storyIds.filter((id) => !given.includes(id) && !requested.includes(id));
  // Set during render, and only for ids not yet requested, which ends the loop. Removed ids stay
  // in the list, so adding one again needs no new request.
  if (added.length > 0) setRequested([...requested, ...added]);

  const { items, isFetching, hasNextPage, fetchNextPage, failure, retry } = usePagedList(
    {
      ...storySeriesInfiniteQueries.getMySelectableStories({ storyIds: requested }),
      enabled: requested.length > 0,
      placeholderData: keepPreviousData,
    },
    ({ stories }) => stories,
  );
  // On the same id the fetched story replaces the one handed in, because it comes later.
  const known = new Map([...initialStories, ...items.map(summarise)].map((story) => [story._id, story]));
  const isIncomplete = storyIds.some((id) => !known.has(id));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page that arrives asks for the next
  useEffect(() => {
    if (isIncomplete && hasNextPage) fetchNextPage();
  }, [isIncomplete, hasNextPage, items.length]);

  return {
    stories: storyIds.flatMap((id) => known.get(id) ?? []),
    isLoading: isIncomplete && isFetching,
    hasFailed: isIncomplete && failure !== undefined,
    retry,
  };
}
