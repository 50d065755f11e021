import { useQueryClient } from "@tanstack/react-query";
import { partyChatQueryKeys } from "@/features/partyChat/queries";
import { useApplyPartyChatSnapshot } from "./useApplyPartyChatSnapshot";
import { useSnapshotApply } from "./useSnapshotApply";

/** Moves a party to its story's newest version; its host is the one who may. */
export function usePartyChatSnapshotApplyHandlers({ partyChatId }: { partyChatId: string }) {
  const queryClient = useQueryClient();
  const { apply, isApplying } = useSnapshotApply({
    chatId: partyChatId,
    notFound: "파티챗을 찾을 수 없어요",
    chatName: "PartyChat",
    chat: { partyChatId },
    mutation: useApplyPartyChatSnapshot(),
    async refresh() {
      await queryClient.refetchQueries({ queryKey: partyChatQueryKeys.getPartyChat(partyChatId).queryKey });
      // The messages of every phase.
      await queryClient.invalidateQueries({ queryKey: ["getPartyChatMessageList", { partyChatId }] });
    },
  });
  return { isApplying, apply: () => apply() };
}
