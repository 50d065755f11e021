/*
 * Reads the stories linked to a character, giving an empty list until they have loaded.
 */
import { useQuery } from "@tanstack/react-query";
import { characterQueryKeys } from "@/features/content/characterQueryKeys";

export function useGetAssociatedStories(characterId: string) {
  const { data } = useQuery(characterQueryKeys.getAssociatedStories(characterId));
  return data?.stories ?? [];
}
