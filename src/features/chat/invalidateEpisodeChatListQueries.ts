import type { QueryClient } from "@tanstack/react-query";
import { homeQueryKeys } from "@/features/content/homeQueryKeys";
import { chatInfiniteQuery } from "./chatInfiniteQuery";

/** What shows story-chat rooms in a list. */
const LISTS = [chatInfiniteQuery.getChatRoomListV2, chatInfiniteQuery.getFolderChats];

/** Marks every list of story-chat rooms stale, whole or by folder; and the home, which begins with the latest. */
export function invalidateEpisodeChatListQueries(queryClient: QueryClient) {
  void queryClient.invalidateQueries({ queryKey: homeQueryKeys.getHomePage._def });
  return Promise.all(LISTS.map(({ _def }) => queryClient.invalidateQueries({ queryKey: _def })));
}
