import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";
import { useCharacterChatStore } from "@/features/characterChat/preferences/useCharacterChatStore";
import { useCanPay } from "@/features/wallet/useCanPay";
import { useExplainShortBalance } from "@/features/wallet/useExplainShortBalance";

/** What an answer costs now, and whether there is enough for it. */
export function useCheckPebbitCount() {
  const { answerPrice, isFreeMessage } = useCharacterChatSocket();
  const { usual } = answerPrice;
  const canPay = useCanPay();
  const explainShortBalance = useExplainShortBalance();
  return {
    /** The server is asked only where the price would hold a message back; nothing when it didn't answer. */
    async readCost(message: string) {
      const { hasSeenPebbitDialog } = useCharacterChatStore.getState();
      if (!message || usual <= 0 || (hasSeenPebbitDialog && (await canPay(usual)))) return usual;
      const isFree = await isFreeMessage(message);
      return isFree === undefined ? undefined : isFree ? 0 : usual;
    },
    async checkPebbitCount(cost: number) {
      const isEnough = await canPay(cost);
      if (!isEnough) explainShortBalance();
      return isEnough;
    },
  };
}
