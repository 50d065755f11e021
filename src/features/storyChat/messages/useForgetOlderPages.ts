import { type InfiniteData, useQueryClient } from "@tanstack/react-query";
import { useEffect } from "react";
import { chatInfiniteQuery } from "@/features/chat/chatInfiniteQuery";
import { ChatMessageListSortOrder } from "@/features/chat/enums";
import type { ChatMessagePage } from "@/features/storyChat/records";

const keepFirstPage = (list: InfiniteData<ChatMessagePage> | undefined) =>
  list && {
    pages: list.pages.slice(0, 1),
    pageParams: list.pageParams.slice(0, 1),
  };

/** A room that is left keeps its newest page: it opens with that at once, and loads no other anew. */
export function useForgetOlderPages(chatId: string) {
  const queryClient = useQueryClient();
  useEffect(
    () => () => {
      for (const sortOrder of Object.values(ChatMessageListSortOrder)) {
        const { queryKey } = chatInfiniteQuery.getChatMessageListV2({ chatId, sortOrder });
        queryClient.setQueryData<InfiniteData<ChatMessagePage>>(queryKey, keepFirstPage);
      }
    },
    [chatId, queryClient],
  );
}
