/*
 * Reads the parties of one story. Without a story id nothing is fetched and the list is empty.
 */
import { useQuery } from "@tanstack/react-query";
import { partyChatQueryKeys } from "./partyChatQueryKeys";

export function useGetPartyChatsByStoryId({ storyId = "" }: { storyId?: string }) {
  const { data, refetch } = useQuery({
    ...partyChatQueryKeys.getPartyChatsByStoryId(storyId),
    enabled: storyId !== "",
  });
  return { partyChats: data?.partyChats ?? [], refetch };
}
