import type { QueryClient } from "@tanstack/react-query";
import { characterChatInfiniteQuery } from "./characterChatInfiniteQuery";

/** Marks every list of character chats stale. */
export const invalidateCharacterChatListQueries = (queryClient: QueryClient) =>
  queryClient.invalidateQueries({ queryKey: characterChatInfiniteQuery.getCharacterChatRoomList._def });
