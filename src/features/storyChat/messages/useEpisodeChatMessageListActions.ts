/*
 * Binds the list actions to the query client and the room of the chat context. The memo returns
 * the same object until one of them changes, so effects that depend on it don't rerun on every
 * render.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useMemo } from "react";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { createEpisodeChatMessageListActions } from "./createEpisodeChatMessageListActions";

/** Edits of the open room's cached messages. */
export function useEpisodeChatMessageListActions() {
  const queryClient = useQueryClient();
  const { chatId } = useEpisodeChatDataState();
  return useMemo(() => createEpisodeChatMessageListActions(queryClient, chatId), [queryClient, chatId]);
}
