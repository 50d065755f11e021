import { useQueryClient } from "@tanstack/react-query";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { partyChatQueryKeys } from "@/features/partyChat/partyChatQueryKeys";

/** Tells whether a message goes out as talk or costs pebbits. It never goes by a state that has changed meanwhile. */
export function useReadWayToSend() {
  const queryClient = useQueryClient();
  const { partyChatId } = usePartyChatDataState();
  return async () => {
    const [{ status }, { userTalk }] = await Promise.all([
      queryClient.fetchQuery({ ...partyChatQueryKeys.getPartyChat(partyChatId), staleTime: Infinity }),
      queryClient.fetchQuery({ ...partyChatQueryKeys.getPartyChatSettings, staleTime: Infinity }),
    ]);
    return status === "playing" && !userTalk.sendEnabled ? "sendPlayingMessage" : "sendUserTalkMessage";
  };
}
