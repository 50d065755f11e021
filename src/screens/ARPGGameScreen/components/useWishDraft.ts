import { useEffect } from "react";
import { getARPGGameHistories } from "@/features/arpg/api/getARPGGameHistories";
import { getARPGTurnInfo } from "@/features/arpg/api/getARPGTurnInfo";
import type { ARPGPlayedCardParams } from "@/features/arpg/records/game";
import { gameWishDraftKey } from "@/features/chat/drafts/draftKeys";
import { useChatInputDraftStore } from "@/features/chat/drafts/useChatInputDraftStore";

const store = useChatInputDraftStore.getState;

/** Puts back what was sent and not confirmed, and takes it away again when the game knows it after all. */
async function settleWish({ gameId, characterCardId }: ARPGPlayedCardParams) {
  const key = gameWishDraftKey(characterCardId);
  store().restorePending(key);
  const { returned, draftId: turnIdBefore } = store().drafts[key] ?? {};
  if (!returned) return;
  const { gameHistories } = await getARPGGameHistories({ gameId, characterCardId, limit: 1 });
  const turnId = gameHistories[0]?.turnId;
  if (!turnId || turnId === turnIdBefore) return;
  const { interventionContent } = await getARPGTurnInfo({ gameId, characterCardId, turnId });
  if (interventionContent !== returned || store().drafts[key]?.pending) return;
  store().confirmPending(key, returned);
  store().flushPending(key);
}

/** Without an answer the text stays. */
const settle = (card: ARPGPlayedCardParams) => void settleWish(card).catch(() => {});

/** What the player wishes for the next turn: it stays with the card until the game has taken it. */
export function useWishDraft({ gameId, characterCardId }: ARPGPlayedCardParams) {
  const key = gameWishDraftKey(characterCardId);
  const input = useChatInputDraftStore(({ drafts }) => drafts[key]?.draft ?? "");
  useEffect(() => {
    settle({ gameId, characterCardId });
  }, [gameId, characterCardId]);

  return {
    input,
    setInput: (text: string) => store().setDraft(key, text),
    /** True when the game has taken the wish. Its turn is known from the one before, also when both are alike. */
    async send(send: () => Promise<boolean>, turnIdBefore?: string): Promise<boolean> {
      store().cachePending(key, input, turnIdBefore);
      store().setDraft(key, "");
      const isTaken = await send();
      if (isTaken) store().flushPending(key);
      else settle({ gameId, characterCardId });
      return isTaken;
    },
  };
}
