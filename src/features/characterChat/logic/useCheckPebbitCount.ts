/*
 * Checks the wallet against the usual answer price from the chat socket context. A shortfall is
 * explained to the user before the result comes back, so a caller only has to stop on false.
 */
import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";
import { useCanPay } from "@/features/wallet/useCanPay";
import { useExplainShortBalance } from "@/features/wallet/useExplainShortBalance";

/** What an answer costs now, and whether there is enough for it. */
export function useCheckPebbitCount() {
  const { usual: cost } = useCharacterChatSocket().answerPrice;
  const canPay = useCanPay();
  const explainShortBalance = useExplainShortBalance();
  return {
    cost,
    async checkPebbitCount() {
      const isEnough = await canPay(cost);
      if (!isEnough) explainShortBalance();
      return isEnough;
    },
  };
}
