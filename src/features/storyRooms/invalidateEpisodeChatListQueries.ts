import type { QueryClient } from "@tanstack/react-query";
import { EPISODE_CHAT_LIST_KEYS } from "./chatInfiniteQuery";

/** Marks every list of story-chat rooms stale, whole or by folder. */
export const invalidateEpisodeChatListQueries = (queryClient: QueryClient) =>
  Promise.all(EPISODE_CHAT_LIST_KEYS.map((queryKey) => queryClient.invalidateQueries({ queryKey })));
