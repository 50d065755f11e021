/*
 * Lists the character images of one starting set page by page, keyed by the set and not by a
 * character.
 */
import { collectedImageInfiniteQueries } from "./collectedImageInfiniteQueries";
import { useCollectedImageList } from "./useCollectedImageList";

type Options = { startingSetId: string; enabled?: boolean };

export const useGetCharacterCollectedImagesWithStartingSet = ({ startingSetId, enabled = true }: Options) =>
  useCollectedImageList({
    ...collectedImageInfiniteQueries.getCharacterCollectedImagesWithStartingSet({ startingSetId }),
    enabled,
  });
