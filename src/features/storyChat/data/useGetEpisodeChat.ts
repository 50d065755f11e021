import { useQuery } from "@tanstack/react-query";
import { chatQueryKeys } from "@/features/storyRooms/chatQueryKeys";
import { isNotFound } from "@/services/http/isNotFound";
import { askAgainWhileGone } from "@/services/query/askAgainWhileGone";
import { throwWithoutData } from "@/services/query/throwWithoutData";

/** The room's record, also once it is gone; a first load that fails goes to the nearest error boundary. */
export function useGetEpisodeChat(chatId: string | undefined) {
  const { data, error } = useQuery({
    ...chatQueryKeys.getChatRoomInfoV2(chatId ?? ""),
    ...askAgainWhileGone,
    enabled: Boolean(chatId),
    throwOnError: throwWithoutData,
  });
  return { chat: data, isGone: isNotFound(error) };
}
