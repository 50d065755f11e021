import { useQuery } from "@tanstack/react-query";
import { characterChatQueryKeys } from "@/features/characterChat/characterChatQueryKeys";

/** The room's record; without an id nothing is asked for. */
export function useGetCharacterChat(chatId?: string) {
  const { data, isLoading, refetch } = useQuery({
    ...characterChatQueryKeys.getCharacterChat(chatId ?? ""),
    enabled: Boolean(chatId),
  });
  return { chat: data, isLoading, refetch };
}
