import { useQuery } from "@tanstack/react-query";
import { characterChatQueryKeys } from "@/features/characterChat/characterChatQueryKeys";

/** What the character keeps in mind of a room; empty when that is nothing yet. */
export function useGetCharacterChatSummaries(chatId: string) {
  const { data, isLoading, isError, refetch } = useQuery({
    ...characterChatQueryKeys.getCharacterChatSummaries(chatId),
    enabled: chatId !== "",
  });
  return { summary: data?.summaries[0]?.summary ?? "", isLoading, hasFailed: isError && !data, refetch };
}
