import { useQuery } from "@tanstack/react-query";
import { useState } from "react";
import type { StoryTasteTagGroup } from "./records";
import { storyTasteQueryKeys } from "./storyTasteQueryKeys";

const NONE: StoryTasteTagGroup[] = [];

/** The keywords to choose from. An editor that would take up old choices ignores what was loaded before it opened. */
export function useGetStoryTasteTags({ ignoreCacheBeforeMountFetch = false } = {}) {
  const [openedAt] = useState(Date.now);
  const { data, dataUpdatedAt, isFetching, isLoading, isError, refetch } = useQuery(
    storyTasteQueryKeys.getStoryTasteTags,
  );
  const isTooOld = ignoreCacheBeforeMountFetch && dataUpdatedAt < openedAt;
  const tags = (isTooOld ? undefined : data?.tags) ?? NONE;
  return {
    tags,
    isFetching,
    isLoading,
    hasFailed: isError && !isFetching && tags === NONE,
    retry: () => void refetch(),
  };
}
