import { type QueryKey, useQueryClient } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { characterQueryKeys } from "@/features/content/characterQueries";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { myContentsQueryKeys } from "@/features/myContent/queries";

/** The page of a work lies below the builder that was opened from there. */
const PAGES: QueryKey[] = [homeQueryKeys.getStory._def, characterQueryKeys.getCharacter._def];

/** Once the builder is gone, pages and lists show what was written there; those of a series show its fan fiction. */
export function useBuilderCacheInvalidation(seriesId?: string) {
  const queryClient = useQueryClient();
  const refresh = useEffectEvent(() => {
    const { getMyTempStories, getMyTempCharacters } = myContentsQueryKeys;
    const keys: QueryKey[] = [
      ["getMyContents"],
      getMyTempStories.queryKey,
      getMyTempCharacters.queryKey,
      ...PAGES,
    ];
    if (seriesId) keys.push(["getStorySeriesStories"]);
    for (const queryKey of keys) void queryClient.invalidateQueries({ queryKey });
  });
  useEffect(() => () => refresh(), []);
}
