import { createQueryKeys } from "@lukemorales/query-key-factory";
import { keepPreviousData, useQuery } from "@tanstack/react-query";
import { useEffect, useRef, useState } from "react";
import type { Story } from "@/features/content/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { stringifyQueryParams } from "@/services/http/apiPath";
import type { StoryTasteTagGroup } from "./records";

/** Some stories that go with these keywords. */
const getStoryTastePreview = (params: { tagCodes: string[] }) =>
  ApiInstance.Tavio.get<{ stories?: Story[] }>(stringifyQueryParams("/story-taste/stories/preview", params));

const getStoryTasteTags = () => ApiInstance.Tavio.get<{ tags?: StoryTasteTagGroup[] }>("/story-taste/tags");

export const storyTasteQueryKeys = createQueryKeys("@storyTaste", {
  getStoryTasteTags: { queryKey: null, queryFn: getStoryTasteTags },
  getStoryTastePreview: (params: { tagCodes: string[] }) => ({
    queryKey: [params],
    queryFn: () => getStoryTastePreview(params),
  }),
});

const GET_STORY_TASTE_TAGS_NONE: StoryTasteTagGroup[] = [];

/** The keywords to choose from. An editor that would take up old choices ignores what was loaded before it opened. */
export function useGetStoryTasteTags({ ignoreCacheBeforeMountFetch = false } = {}) {
  const [openedAt] = useState(Date.now);
  const { data, dataUpdatedAt, isFetching, isLoading, isError, refetch } = useQuery(
    storyTasteQueryKeys.getStoryTasteTags,
  );
  const isTooOld = ignoreCacheBeforeMountFetch && dataUpdatedAt < openedAt;
  const tags = (isTooOld ? undefined : data?.tags) ?? GET_STORY_TASTE_TAGS_NONE;
  return {
    tags,
    isFetching,
    isLoading,
    hasFailed: isError && !isFetching && tags === GET_STORY_TASTE_TAGS_NONE,
    retry: () => void refetch(),
  };
}

const GET_STORY_TASTE_PREVIEW_NONE: Story[] = [];

/** Stories that go with the keywords; those of the choice before stay until the new ones are there. */
function useGetStoryTastePreview({ tagCodes }: { tagCodes: string[] }) {
  const { data, isFetching, isLoading, isError, refetch } = useQuery({
    ...storyTasteQueryKeys.getStoryTastePreview({ tagCodes }),
    enabled: tagCodes.length > 0,
    placeholderData: keepPreviousData,
  });
  return {
    stories: data?.stories ?? GET_STORY_TASTE_PREVIEW_NONE,
    isFetching,
    isLoading,
    hasFailed: isError && data === undefined,
    retry: () => void refetch(),
  };
}

/** Follows a value, at most once each `pause`: the first change at once, the last one in any case. */
function useThrottledValue<Value>(value: Value, pause: number): Value {
  const [followed, setFollowed] = useState(value);
  const followedAt = useRef(0);
  // A list that is made anew for each drawing is the same while it says the same.
  const text = JSON.stringify(value);
  const newest = useRef(value);
  useEffect(() => {
    newest.current = value;
  });
  useEffect(() => {
    const follow = () => {
      followedAt.current = Date.now();
      setFollowed((known) => (JSON.stringify(known) === text ? known : newest.current));
    };
    const timer = setTimeout(follow, Math.max(0, followedAt.current + pause - Date.now()));
    return () => clearTimeout(timer);
  }, [text, pause]);
  return followed;
}

type Selection = { hasChanges: boolean; selectedTagCodes: string[] };

const PAUSE_MS = 1000;

/** Follows the choice, at most once a second while it is being changed. */
export function useContentPreferencePreview({ hasChanges, selectedTagCodes }: Selection) {
  const throttled = useThrottledValue(selectedTagCodes, PAUSE_MS);
  return useGetStoryTastePreview({ tagCodes: hasChanges ? throttled : selectedTagCodes });
}
