import { useQueryClient } from "@tanstack/react-query";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeChatMessageListActions } from "@/features/storyChat/messages/useEpisodeChatMessageListActions";

const MOST_RETRIES = 8;

/** Reads a message anew, again and again on a bad line: a finished picture must not stay in the making. */
export function useReloadMessage(messageId: string) {
  const queryClient = useQueryClient();
  const { chatId } = useEpisodeChatDataState();
  const { refetchMessageById } = useEpisodeChatMessageListActions();
  return () =>
    queryClient.fetchQuery({
      queryKey: ["reloadMessage", chatId, messageId],
      queryFn: () => refetchMessageById(messageId),
      retry: MOST_RETRIES,
    });
}
