/*
 * Lists a character's generated images page by page. `enabled` follows the spread so that the
 * caller's value wins.
 */
import { collectedImageInfiniteQueries } from "./collectedImageInfiniteQueries";
import { useCollectedImageList } from "./useCollectedImageList";

type Options = { characterId: string; enabled?: boolean };

export const useGetCharacterCollectedGeneratedImages = ({ characterId, enabled = true }: Options) =>
  useCollectedImageList({
    ...collectedImageInfiniteQueries.getCharacterCollectedGeneratedImages({ characterId }),
    enabled,
  });
