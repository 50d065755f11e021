import { useQueryClient } from "@tanstack/react-query";
import { readNewestMessages } from "@/features/chatEngine/messages/readNewestMessages";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { getPartyMessageList } from "./getPartyMessageList";
import { usePartyChatMessageListActions } from "./usePartyChatMessageListActions";

/** Brings the room's messages to what the server has: the shown list at once, another one when it is shown. */
export function useReadNewestPartyMessages() {
  const queryClient = useQueryClient();
  const room = usePartyChatDataState();
  const { refreshOthers } = usePartyChatMessageListActions();
  return async () => {
    const messages = getPartyMessageList(room);
    refreshOthers(messages.queryKey);
    await readNewestMessages(queryClient, messages);
  };
}
