/*
 * Changes a character's visibility through the shared visibility mutation, supplying the request,
 * the id and two extra queries to refresh.
 */
import { patchCharacterVisibility } from "@/features/myContent/api";
import { myContentsQueryKeys } from "@/features/myContent/queries";
import { useVisibilityMutation, type VisibilityChange } from "./useVisibilityMutation";

export type CharacterVisibilityChange = VisibilityChange & { characterId: string };

export const usePatchCharacterVisibility = () =>
  useVisibilityMutation<CharacterVisibilityChange>({
    send: ({ characterId, visibility }) => patchCharacterVisibility({ characterId, visibility }),
    // Tells the shared mutation which work a change belongs to, as the field name differs from
    // that of stories.
    getId: ({ characterId }) => characterId,
    staleKeys: [
      myContentsQueryKeys.getMyTempStories.queryKey,
      myContentsQueryKeys.getMyTempCharacters.queryKey,
    ],
  });
