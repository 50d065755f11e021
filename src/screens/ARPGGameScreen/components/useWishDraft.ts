import { useEffect } from "react";
import type { ARPGPlayedCardParams } from "@/features/arpg/records/game";
import { gameWishDraftKey } from "@/features/chat/drafts/draftKeys";
import { useChatInputDraftStore } from "@/features/chat/drafts/useChatInputDraftStore";

const store = useChatInputDraftStore.getState;

/** The player's text for the next turn. It returns to the input when the game refuses it. */
export function useWishDraft({ characterCardId }: Pick<ARPGPlayedCardParams, "characterCardId">) {
  const key = gameWishDraftKey(characterCardId);
  const input = useChatInputDraftStore(({ drafts }) => drafts[key]?.draft ?? "");
  useEffect(() => store().restorePending(key), [key]);

  return {
    input,
    setInput: (text: string) => store().setDraft(key, text),
    /** Resolves with true when the game has accepted the text. */
    async send(send: () => Promise<boolean>): Promise<boolean> {
      store().cachePending(key, input);
      store().setDraft(key, "");
      const isTaken = await send();
      if (isTaken) store().flushPending(key);
      else store().restorePending(key);
      return isTaken;
    },
  };
}
