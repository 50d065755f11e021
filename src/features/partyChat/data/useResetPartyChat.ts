import { useQueryClient } from "@tanstack/react-query";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { partyChatQueryKeys } from "@/features/partyChat/partyChatQueryKeys";

/** Asks anew for what the server knows of the room, and of the reader in it. */
export function useResetPartyChat() {
  const queryClient = useQueryClient();
  const { partyChatId, userPartyChatId } = usePartyChatDataState();
  const reset = ({ queryKey }: { queryKey: readonly unknown[] }) =>
    void queryClient.invalidateQueries({ queryKey });
  return {
    resetPartyChat() {
      reset(partyChatQueryKeys.getPartyChat(partyChatId));
      reset(partyChatQueryKeys.getPartyChatMembers(partyChatId));
    },
    resetUserPartyChat: () => reset(partyChatQueryKeys.getUserPartyChat(userPartyChatId)),
  };
}
