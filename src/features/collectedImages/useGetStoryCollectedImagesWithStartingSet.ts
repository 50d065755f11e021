/*
 * Lists the story images of one starting set page by page, keyed by the set and not by a story.
 */
import { collectedImageInfiniteQueries } from "./collectedImageInfiniteQueries";
import { useCollectedImageList } from "./useCollectedImageList";

type Options = { startingSetId: string; enabled?: boolean };

export const useGetStoryCollectedImagesWithStartingSet = ({ startingSetId, enabled = true }: Options) =>
  useCollectedImageList({
    ...collectedImageInfiniteQueries.getStoryCollectedImagesWithStartingSet({ startingSetId }),
    enabled,
  });
