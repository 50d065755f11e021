/*
 * Marks one story's generated images stale under the key their list hook uses; a mounted list then
 * refetches.
 */
import type { QueryClient } from "@tanstack/react-query";
import { collectedImageInfiniteQueries } from "./collectedImageInfiniteQueries";

type Options = { queryClient: QueryClient; storyId: string };

export const invalidateStoryCollectedGeneratedImages = ({ queryClient, storyId }: Options) =>
  queryClient.invalidateQueries({
    queryKey: collectedImageInfiniteQueries.getStoryCollectedGeneratedImages({ storyId }).queryKey,
  });
