import type { QueryClient } from "@tanstack/react-query";
import { homeQueryKeys } from "@/features/content/homeQueryKeys";
import { EPISODE_CHAT_LIST_KEYS } from "./chatInfiniteQuery";

/** Marks every list of story-chat rooms stale, whole or by folder; and the home, which begins with the latest. */
export function invalidateEpisodeChatListQueries(queryClient: QueryClient) {
  void queryClient.invalidateQueries({ queryKey: homeQueryKeys.getHomePage._def });
  return Promise.all(EPISODE_CHAT_LIST_KEYS.map((queryKey) => queryClient.invalidateQueries({ queryKey })));
}
