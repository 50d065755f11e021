/*
 * Lists a story's generated images page by page. `enabled` follows the spread so that the caller's
 * value wins.
 */
import { collectedImageInfiniteQueries } from "./collectedImageInfiniteQueries";
import { useCollectedImageList } from "./useCollectedImageList";

type Options = { storyId: string; enabled?: boolean };

export const useGetStoryCollectedGeneratedImages = ({ storyId, enabled = true }: Options) =>
  useCollectedImageList({
    ...collectedImageInfiniteQueries.getStoryCollectedGeneratedImages({ storyId }),
    enabled,
  });
