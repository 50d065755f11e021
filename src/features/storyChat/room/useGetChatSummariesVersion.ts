/*
 * Reads the version of a room's summaries, which is undefined until it has loaded. An empty chatId
 * disables the query, but refetch ignores that, so call it only with a real id.
 */
import { useQuery } from "@tanstack/react-query";
import { chatQueryKeys } from "@/features/storyRooms/chatQueryKeys";

/** Which kind of memory the room has. */
export function useGetChatSummariesVersion(chatId: string) {
  const { data, isLoading, refetch } = useQuery({
    ...chatQueryKeys.getChatSummariesVersion(chatId),
    enabled: chatId !== "",
  });
  return { version: data?.version, isLoading, refetch };
}
