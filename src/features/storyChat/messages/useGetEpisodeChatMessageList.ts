import type { ChatMessageListSortOrder } from "@/features/chat/enums";
import { joinMessagePages } from "@/features/chatEngine/messages/joinMessagePages";
import { useMessageList } from "@/features/chatEngine/messages/useMessageList";
import { chatInfiniteQuery } from "@/features/storyRooms/chatInfiniteQuery";

/** The room's messages that are loaded so far, in the given order, with the state of their paging. */
export const useGetEpisodeChatMessageList = (
  chatId: string | undefined,
  sortOrder: ChatMessageListSortOrder,
) =>
  useMessageList({
    query: chatInfiniteQuery.getChatMessageListV2({ chatId: chatId ?? "", sortOrder }),
    enabled: Boolean(chatId),
    select: joinMessagePages,
  });
