import { useQuery } from "@tanstack/react-query";
import { chatQueryKeys } from "@/features/storyRooms/chatQueryKeys";
import { throwWithoutData } from "@/services/query/throwWithoutData";

/** The room's record; a failure goes to the nearest error boundary. */
export function useGetEpisodeChat(chatId: string | undefined) {
  const { data } = useQuery({
    ...chatQueryKeys.getChatRoomInfoV2(chatId ?? ""),
    enabled: Boolean(chatId),
    throwOnError: throwWithoutData,
  });
  return { chat: data };
}
