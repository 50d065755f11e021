import type { QueryClient } from "@tanstack/react-query";
import { chatInfiniteQuery } from "./chatInfiniteQuery";

/** What shows story-chat rooms in a list. */
const LISTS = [chatInfiniteQuery.getChatRoomListV2];

/** Marks every list of story-chat rooms stale, whole or by folder. */
export const invalidateEpisodeChatListQueries = (queryClient: QueryClient) =>
  Promise.all(LISTS.map(({ _def }) => queryClient.invalidateQueries({ queryKey: _def })));
