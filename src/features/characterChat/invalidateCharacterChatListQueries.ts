import type { QueryClient } from "@tanstack/react-query";
import { homeQueryKeys } from "@/features/content/homeQueryKeys";
import { characterChatInfiniteQuery } from "./characterChatInfiniteQuery";

/** Marks every list of character chats stale; and the home, which begins with the latest. */
export function invalidateCharacterChatListQueries(queryClient: QueryClient) {
  void queryClient.invalidateQueries({ queryKey: homeQueryKeys.getHomePage._def });
  return queryClient.invalidateQueries({
    queryKey: characterChatInfiniteQuery.getCharacterChatRoomList._def,
  });
}
