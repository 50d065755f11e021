import { type QueryKey, useQueryClient } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { myContentsQueryKeys } from "@/features/myContent/myContentsQueryKeys";

/** Once the builder is gone, an author's lists show what was written there; those of a series show its fan fiction. */
export function useBuilderCacheInvalidation(seriesId?: string) {
  const queryClient = useQueryClient();
  const refresh = useEffectEvent(() => {
    const { getMyTempStories, getMyTempCharacters, getUnsavedWorks } = myContentsQueryKeys;
    const drafts = [getMyTempStories, getMyTempCharacters, getUnsavedWorks].map(({ queryKey }) => queryKey);
    const keys: QueryKey[] = [["getMyContents"], ...drafts];
    if (seriesId) keys.push(["getStorySeriesStories"]);
    for (const queryKey of keys) void queryClient.invalidateQueries({ queryKey });
  });
  useEffect(() => () => refresh(), []);
}
