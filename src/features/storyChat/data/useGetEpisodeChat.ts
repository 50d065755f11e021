import { useQuery } from "@tanstack/react-query";
import { chatQueryKeys } from "@/features/storyRooms/chatQueryKeys";
import { throwWithoutData } from "@/services/query/errorOptions";

/** The room's record. A first load that fails is thrown to the nearest error boundary. */
export function useGetEpisodeChat(chatId: string | undefined) {
  const { data: chat } = useQuery({
    ...chatQueryKeys.getChatRoomInfoV2(chatId ?? ""),
    enabled: Boolean(chatId),
    throwOnError: throwWithoutData,
  });
  return { chat };
}
