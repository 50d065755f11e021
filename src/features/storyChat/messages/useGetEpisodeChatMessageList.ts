import { useInfiniteQuery } from "@tanstack/react-query";
import { chatInfiniteQuery } from "@/features/chat/chatInfiniteQuery";
import type { ChatMessageListSortOrder } from "@/features/chat/enums";
import { joinMessagePages } from "@/features/chatEngine/messages/joinMessagePages";

/** The room's messages that are loaded so far, in the given order, with the state of their paging. */
export const useGetEpisodeChatMessageList = (
  chatId: string | undefined,
  sortOrder: ChatMessageListSortOrder,
) =>
  useInfiniteQuery({
    ...chatInfiniteQuery.getChatMessageListV2({ chatId: chatId ?? "", sortOrder }),
    enabled: Boolean(chatId),
    refetchOnWindowFocus: false,
    select: joinMessagePages,
  });
