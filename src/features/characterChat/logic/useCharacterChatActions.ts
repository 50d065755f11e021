/*
 * Turns the reader's wish to send, continue or reroll into one request to `ask`. Each goes through
 * `pay` first, which checks that the room is ready, then asks for consent, then checks the
 * balance. After an accepted message, the list is trimmed to the version that the reader had
 * chosen.
 */
import { useCharacterChatAnswers } from "@/features/characterChat/contexts/CharacterChatAnswersContext";
import type { SendOptions } from "@/features/characterChat/contexts/CharacterChatLogicContext";
import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";
import { useCharacterChatMessageListActions } from "@/features/characterChat/messages/useCharacterChatMessageListActions";
import type { CharacterChatMessage } from "@/features/characterChat/records";
import { useSelectedVersionStore } from "@/features/chat/messageList";
import type { RoomInput } from "@/features/chat/roomInput";
import { useCanPay } from "@/features/wallet/balance";
import { useExplainShortBalance } from "@/features/wallet/shop";
import { askToPay } from "./askToPay";

type Options = {
  roomInput: RoomInput;
  /** The version on screen of the newest turn. */
  newestMessage?: CharacterChatMessage;
  hasVersions: boolean;
};

/** Sends messages and asks for other versions of the newest answer. */
export function useCharacterChatActions({ roomInput, newestMessage, hasVersions }: Options) {
  const { chatId, currentChatModel } = useCharacterChatSocket();
  const { ask, status } = useCharacterChatAnswers();
  const { filterMessageByTurn } = useCharacterChatMessageListActions(chatId);
  const canPay = useCanPay();
  const explainShortBalance = useExplainShortBalance();

  /** Runs a paid request after the reader's consent, if the balance suffices. */
  function pay(run: () => void) {
    // Drops the request silently while an answer is under way or the connection is lost.
    if (status !== "ready") return;
    const cost = currentChatModel?.pebbitQuantity ?? 0;
    // The balance is checked after consent: at a cost of 5, `canPay(5)` picks between the request
    // and the explanation.
    askToPay(cost, () => (canPay(cost) ? run() : explainShortBalance()));
  }

  return {
    sendMessage(message = "", options: SendOptions = {}) {
      pay(async () => {
        // With a single version there is nothing to trim, so this stays undefined.
        const chosen = hasVersions ? newestMessage : undefined;
        // `sendMessage()` asks for "autoPlay", `sendMessage("Hi")` for "send". `startSending` runs
        // while the argument is built, so before `ask`, and its result serves as `restoreInput`.
        const isAccepted = await ask({
          event: message ? "send" : "autoPlay",
          kind: { ...options, message, isReroll: false },
          prevMessageId: newestMessage?._id,
          restoreInput: message ? roomInput.startSending(message) : undefined,
        });
        // The server drops the other versions.
        if (isAccepted && chosen) filterMessageByTurn(chosen);
      });
    },

    rerollMessage() {
      // Just answers can be rerolled; an empty room or a newest message by the user ends here,
      // before any question about cost.
      if (newestMessage?.role !== "assistant") return;
      const { parentMessageId } = newestMessage;
      pay(() => {
        // The new version shows from its first word on.
        useSelectedVersionStore.getState().selectVersion(parentMessageId ?? "");
        // The result isn't needed: a reroll adds a version and trims nothing.
        void ask({ event: "reroll", kind: { message: "", isReroll: true }, parentMessageId });
      });
    },
  };
}
