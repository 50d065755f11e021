import { type InfiniteData, useInfiniteQuery } from "@tanstack/react-query";
import { uniqBy } from "es-toolkit/array/uniqBy";
import { chatInfiniteQuery } from "@/features/chat/chatInfiniteQuery";
import type { ChatMessageListSortOrder } from "@/features/chat/enums";
import type { ChatMessagePage } from "@/features/storyChat/records";

const join = ({ pages }: InfiniteData<ChatMessagePage>) =>
  uniqBy(
    pages.flatMap((page) => page?.messages ?? []),
    ({ _id }) => _id,
  );

/** The room's messages that are loaded so far, in the given order, with the state of their paging. */
export const useGetEpisodeChatMessageList = (
  chatId: string | undefined,
  sortOrder: ChatMessageListSortOrder,
) =>
  useInfiniteQuery({
    ...chatInfiniteQuery.getChatMessageListV2({ chatId: chatId ?? "", sortOrder }),
    enabled: Boolean(chatId),
    refetchOnWindowFocus: false,
    select: join,
  });
