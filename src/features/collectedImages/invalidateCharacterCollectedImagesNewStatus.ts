/*
 * Marks a character's new-image status stale, so that a mounted hook asks for it again.
 */
import type { QueryClient } from "@tanstack/react-query";
import { collectedImageQueryKeys } from "./collectedImageQueryKeys";

export const invalidateCharacterCollectedImagesNewStatus = (queryClient: QueryClient, characterId: string) =>
  queryClient.invalidateQueries({
    queryKey: collectedImageQueryKeys.getCharacterCollectedImagesNewStatus(characterId).queryKey,
  });
