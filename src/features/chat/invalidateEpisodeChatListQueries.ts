import type { QueryClient } from "@tanstack/react-query";

const LISTS = ["getChatRoomListV2", "getFolderChats"];

/** Marks every list of story-chat rooms stale, whole or by folder. */
export const invalidateEpisodeChatListQueries = (queryClient: QueryClient) =>
  queryClient.invalidateQueries({ predicate: ({ queryKey }) => LISTS.includes(String(queryKey[0])) });
