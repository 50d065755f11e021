/*
 * Marks one character's generated images stale under the key their list hook uses, so that a
 * mounted list refetches.
 */
import type { QueryClient } from "@tanstack/react-query";
import { collectedImageInfiniteQueries } from "./collectedImageInfiniteQueries";

type Options = { queryClient: QueryClient; characterId: string };

export const invalidateCharacterCollectedGeneratedImages = ({ queryClient, characterId }: Options) =>
  queryClient.invalidateQueries({
    queryKey: collectedImageInfiniteQueries.getCharacterCollectedGeneratedImages({ characterId }).queryKey,
  });
