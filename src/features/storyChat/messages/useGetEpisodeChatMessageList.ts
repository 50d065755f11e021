import { useMessageList } from "@/features/chat/messageList";
import { joinMessagePages } from "@/features/chat/messagePages";
import type { ChatMessageListSortOrder } from "@/features/chat/records";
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
