import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";
import { getPebbitPrice } from "@/features/chat/models/getPebbitPrice";
import { useGetUsernotePayload } from "@/features/chat/useGetUsernotePayload";
import { useCanPay } from "@/features/wallet/useCanPay";
import { useExplainShortBalance } from "@/features/wallet/useExplainShortBalance";

/** What an answer costs now, and whether there is enough for it. */
export function useCheckPebbitCount() {
  const { chat, currentChatModel } = useCharacterChatSocket();
  const canPay = useCanPay();
  const { pebbitQuantity: notePrice } = useGetUsernotePayload();
  const explainShortBalance = useExplainShortBalance();
  const cost =
    (currentChatModel ? getPebbitPrice(currentChatModel) : 0) + (chat.userNote?.isExtend ? notePrice : 0);
  return {
    cost,
    async checkPebbitCount() {
      const isEnough = await canPay(cost);
      if (!isEnough) explainShortBalance();
      return isEnough;
    },
  };
}
