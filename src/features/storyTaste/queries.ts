/*
 * Loads the taste keywords and previews stories for a selection through React Query. For the
 * preview, the selected codes pass through a throttle and then become part of the query key, so a
 * new list of codes means a new request. The keyword hook works on its own and can hold back data
 * that was cached before it mounted. Both fall back to constant empty lists, which keep their
 * identity between renders.
 */
import { createQueryKeys } from "@lukemorales/query-key-factory";
import { keepPreviousData, useQuery } from "@tanstack/react-query";
import { useEffect, useRef, useState } from "react";
import type { Story } from "@/features/content/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { stringifyQueryParams } from "@/services/http/apiPath";
import type { StoryTasteTagGroup } from "./records";

const getStoryTastePreview = (params: { tagCodes: string[] }) =>
  ApiInstance.Tavio.get<{ stories?: Story[] }>(stringifyQueryParams("/story-taste/stories/preview", params));

const getStoryTasteTags = () => ApiInstance.Tavio.get<{ tags?: StoryTasteTagGroup[] }>("/story-taste/tags");

export const storyTasteQueryKeys = createQueryKeys("@storyTaste", {
  getStoryTasteTags: { queryKey: null, queryFn: getStoryTasteTags },
  // The order of the codes counts in the key: the same codes in another order are cached apart.
  getStoryTastePreview: (params: { tagCodes: string[] }) => ({
    queryKey: [params],
    queryFn: () => getStoryTastePreview(params),
  }),
});

const NO_TAGS: StoryTasteTagGroup[] = [];

/** `ignoreCacheBeforeMountFetch` waits for fresh data, so that an editor never starts with an old selection. */
export function useGetStoryTasteTags({ ignoreCacheBeforeMountFetch = false } = {}) {
  // `Date.now` is passed as an initializer and so runs at mount only; the time stays fixed while
  // `dataUpdatedAt` moves on.
  const [openedAt] = useState(Date.now);
  const { data, dataUpdatedAt, isFetching, isLoading, isError, refetch } = useQuery(
    storyTasteQueryKeys.getStoryTasteTags,
  );
  // Opened at 5000 with data from 4000, the hook gives no tags until a fetch lands at 5000 or
  // later.
  const isStale = ignoreCacheBeforeMountFetch && dataUpdatedAt < openedAt;
  const tags = (isStale ? undefined : data?.tags) ?? NO_TAGS;
  // A failure is reported only when there is nothing to show and no attempt is running. The check
  // compares with `NO_TAGS` by identity, so an empty list from the server isn't a failure.
  return {
    tags,
    isFetching,
    isLoading,
    hasFailed: isError && !isFetching && tags === NO_TAGS,
    retry: () => void refetch(),
  };
}

const NO_STORIES: Story[] = [];

/** Keeps the previous stories while new ones load. */
function useGetStoryTastePreview({ tagCodes }: { tagCodes: string[] }) {
  const { data, isFetching, isLoading, isError, refetch } = useQuery({
    ...storyTasteQueryKeys.getStoryTastePreview({ tagCodes }),
    enabled: tagCodes.length > 0,
    placeholderData: keepPreviousData,
  });
  // Previous stories stand in only while the new query is pending. If it fails with nothing
  // cached, `data` is undefined and `hasFailed` turns true.
  return {
    stories: data?.stories ?? NO_STORIES,
    isFetching,
    isLoading,
    hasFailed: isError && data === undefined,
    retry: () => void refetch(),
  };
}

/** Updates at most once per `interval`: immediately after a first change, then with the latest value. */
function useThrottledValue<Value>(value: Value, interval: number): Value {
  const [throttled, setThrottled] = useState(value);
  const updatedAt = useRef(0);
  // Compare by content, since lists are new objects on each render.
  const serialized = JSON.stringify(value);
  const latest = useRef(value);
  // Without a dependency list this runs after every render, so the timer below stores the newest
  // list.
  useEffect(() => {
    latest.current = value;
  });
  useEffect(() => {
    const update = () => {
      updatedAt.current = Date.now();
      // Returning `current` for equal content keeps the list's identity and spares a render.
      setThrottled((current) => (JSON.stringify(current) === serialized ? current : latest.current));
    };
    // Waits for what is left of the interval: after an update at 5000, a change at 5300 waits 700
    // ms and one at 7000 waits 0. Mounting runs an update too, so a change soon after it also
    // waits.
    const timer = setTimeout(update, Math.max(0, updatedAt.current + interval - Date.now()));
    // A newer change cancels the timer, but `updatedAt` stays, so steady tapping can't put the
    // update off beyond the interval.
    return () => clearTimeout(timer);
  }, [serialized, interval]);
  return throttled;
}

type Selection = { hasChanges: boolean; selectedTagCodes: string[] };

const PREVIEW_INTERVAL_MS = 1000;

/** Updates at most once a second while the selection is edited. */
export function useContentPreferencePreview({ hasChanges, selectedTagCodes }: Selection) {
  const throttled = useThrottledValue(selectedTagCodes, PREVIEW_INTERVAL_MS);
  // Without changes the codes skip the throttle, so a loaded or restored selection is previewed at
  // once.
  return useGetStoryTastePreview({ tagCodes: hasChanges ? throttled : selectedTagCodes });
}
