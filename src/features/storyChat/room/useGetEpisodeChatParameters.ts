import { useQuery } from "@tanstack/react-query";
import { chatQueryKeys } from "@/features/storyRooms/chatQueryKeys";

/** The room's status parameters as they stand now. */
export const useGetEpisodeChatParameters = (
  chatId: string | undefined,
  { enabled = true }: { enabled?: boolean } = {},
) => useQuery({ ...chatQueryKeys.getChatParameters(chatId ?? ""), enabled: Boolean(chatId) && enabled });
