import { useQuery } from "@tanstack/react-query";
import { collectedImageQueryKeys } from "./collectedImageQueryKeys";

/** Whether the character has collected images that the reader hasn't looked at yet. */
export const useGetCharacterCollectedImagesNewStatus = ({
  characterId,
  enabled = true,
}: {
  characterId: string;
  enabled?: boolean;
}): boolean =>
  useQuery({ ...collectedImageQueryKeys.getCharacterCollectedImagesNewStatus(characterId), enabled }).data ??
  false;
