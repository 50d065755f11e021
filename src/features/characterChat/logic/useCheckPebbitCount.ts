import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";
import { getPebbitPrice } from "@/features/chat/models/getPebbitPrice";
import { useGetUsernotePayload } from "@/features/chat/useGetUsernotePayload";
import { useExplainShortBalance } from "@/features/wallet/useExplainShortBalance";
import { useGetPebbitInfo } from "@/features/wallet/useGetPebbitInfo";

/** What an answer costs now, and whether there is enough for it. A balance that isn't known is the server's to judge. */
export function useCheckPebbitCount() {
  const { chat, currentChatModel } = useCharacterChatSocket();
  const { quantity, isPending } = useGetPebbitInfo();
  const { pebbitQuantity: notePrice } = useGetUsernotePayload();
  const explainShortBalance = useExplainShortBalance();
  const cost =
    (currentChatModel ? getPebbitPrice(currentChatModel) : 0) + (chat.userNote?.isExtend ? notePrice : 0);
  return {
    cost,
    checkPebbitCount() {
      if (isPending || quantity >= cost) return true;
      explainShortBalance();
      return false;
    },
  };
}
