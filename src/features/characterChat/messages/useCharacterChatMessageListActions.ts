/*
 * Gives components the list actions for a room, rebuilt only when the query client or chatId
 * changes, so they can serve as a stable hook dependency.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useMemo } from "react";
import { createCharacterChatMessageListActions } from "./createCharacterChatMessageListActions";

/** Edits of a room's cached messages. */
export function useCharacterChatMessageListActions(chatId: string) {
  const queryClient = useQueryClient();
  return useMemo(() => createCharacterChatMessageListActions(queryClient, chatId), [queryClient, chatId]);
}
