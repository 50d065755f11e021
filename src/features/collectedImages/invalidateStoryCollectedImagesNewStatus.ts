/*
 * Marks a story's new-image status stale, so that a mounted hook asks for it again.
 */
import type { QueryClient } from "@tanstack/react-query";
import { collectedImageQueryKeys } from "./collectedImageQueryKeys";

export const invalidateStoryCollectedImagesNewStatus = (queryClient: QueryClient, storyId: string) =>
  queryClient.invalidateQueries({
    queryKey: collectedImageQueryKeys.getStoryCollectedImagesNewStatus(storyId).queryKey,
  });
