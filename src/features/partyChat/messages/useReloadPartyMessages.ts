import { useQueryClient } from "@tanstack/react-query";
import { reloadNewestPage } from "@/features/chatEngine/messages/reloadNewestPage";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { partyChatInfinityQuery } from "@/features/partyChat/partyChatInfinityQuery";
import { getPartyMessageList } from "./getPartyMessageList";

/** Brings the room's messages to what the server has: the shown list at once, another one when it is shown. */
export function useReloadPartyMessages() {
  const queryClient = useQueryClient();
  const room = usePartyChatDataState();
  return async () => {
    const [name] = partyChatInfinityQuery.getPartyChatMessageList._def;
    queryClient.removeQueries({ queryKey: [name, { partyChatId: room.partyChatId }], type: "inactive" });
    await reloadNewestPage(queryClient, getPartyMessageList(room));
  };
}
