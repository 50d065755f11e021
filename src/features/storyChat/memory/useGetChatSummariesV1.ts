import { useQuery } from "@tanstack/react-query";
import { chatQueryKeys } from "@/features/storyRooms/chatQueryKeys";

/** The one text that an older room keeps in mind; empty while there is none. */
export function useGetChatSummariesV1(chatId: string) {
  const { data, isLoading, isError, refetch } = useQuery(chatQueryKeys.getChatSummariesV1(chatId));
  return {
    isLoading,
    summary: data?.summaries[0]?.summary ?? "",
    hasFailed: isError && !data,
    retry: () => void refetch(),
  };
}
