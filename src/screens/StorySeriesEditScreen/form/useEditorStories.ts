import { useInfiniteQuery } from "@tanstack/react-query";
import { useState } from "react";
import type { SelectableStory, SeriesEditStorySummary } from "@/features/series/records";
import { storySeriesInfiniteQueries } from "@/features/series/storySeriesInfiniteQueries";

const summarise = (story: SelectableStory): SeriesEditStorySummary => ({
  ...story,
  portraitImage: story.portraitImage ?? null,
  tags: story.tags ?? [],
});

/** What the rows of the chosen stories show. Only those that no page has brought along are asked for. */
export function useEditorStories(storyIds: string[], initialStories: SeriesEditStorySummary[] = []) {
  const [known, setKnown] = useState(() => new Map(initialStories.map((story) => [story._id, story])));
  const missing = storyIds.filter((id) => !known.has(id));
  // The asked-for come first: each page brings some, and the rest is asked for anew.
  const { data, isError, refetch } = useInfiniteQuery({
    ...storySeriesInfiniteQueries.getMySelectableStories({ storyIds: missing }),
    enabled: missing.length > 0,
  });
  const found =
    data?.pages.flatMap(({ stories }) => stories).filter(({ _id }) => missing.includes(_id)) ?? [];
  if (found.length > 0) {
    setKnown(new Map([...known, ...found.map((story) => [story._id, summarise(story)] as const)]));
  }
  return {
    stories: storyIds.flatMap((id) => known.get(id) ?? []),
    isLoading: missing.length > 0 && !data && !isError,
    hasFailed: missing.length > 0 && !data && isError,
    retry: () => void refetch(),
  };
}
