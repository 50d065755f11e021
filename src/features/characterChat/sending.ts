/*
 * Turns a press on send or reroll into a request for an answer. `pay` is the gate for both: it
 * needs the status "ready", then a confirmation, then a sufficient balance, and only then runs the
 * request. The request goes to `ask` of the answers context, whose boolean result decides whether
 * the message list is trimmed.
 */
import { Dialog } from "@/components/common/popups/Dialog";
import { useSelectedVersionStore } from "@/features/chat/messageList";
import type { RoomInput } from "@/features/chat/roomInput";
import { useCanPay } from "@/features/wallet/balance";
import { useExplainShortBalance } from "@/features/wallet/shop";
import type { SendOptions } from "./contexts/CharacterChatLogicContext";
import { useCharacterChatAnswers, useCharacterChatSocket } from "./contexts/CharacterChatSocketContext";
import { useCharacterChatMessageListActions } from "./messages";
import { useCharacterChatStore } from "./preferences";
import type { CharacterChatMessage } from "./records";

/** Confirms once, for all character chats, that answers cost pebbits. */
function confirmPayment(cost: number, run: () => void) {
  // Read at the moment of the press, since this is a plain function and cannot subscribe to the
  // store.
  const { hasSeenPebbitDialog, setHasSeenPebbitDialog } = useCharacterChatStore.getState();
  // A cost of 0 runs at once and leaves the flag unset, so the dialog still appears at the first
  // paid answer.
  if (hasSeenPebbitDialog || cost <= 0) {
    run();
    return;
  }
  // Both buttons set the flag. After a cancel this request is dropped, and the next one runs
  // without the dialog.
  void Dialog.open({
    title: "캐릭터 발화를 생성하시겠어요?",
    description: "현재 프로 모드가 적용되어 있어\n생성 시 페빗가 소모돼요",
    primaryActionLabel: "확인",
    onPressPrimaryAction() {
      setHasSeenPebbitDialog();
      run();
    },
    secondaryActionLabel: "취소",
    onPressSecondaryAction: setHasSeenPebbitDialog,
  });
}

type Options = {
  roomInput: RoomInput;
  /** The selected version of the newest turn. */
  newestMessage?: CharacterChatMessage;
  hasVersions: boolean;
};

/** Sends messages and rerolls the newest answer. */
export function useCharacterChatActions({ roomInput, newestMessage, hasVersions }: Options) {
  const { chatId, currentChatModel } = useCharacterChatSocket();
  const { ask, status } = useCharacterChatAnswers();
  const { filterMessageByTurn } = useCharacterChatMessageListActions(chatId);
  const canPay = useCanPay();
  const explainShortBalance = useExplainShortBalance();

  /** Runs a paid request after a confirmation, if the balance suffices. */
  function pay(run: () => void) {
    if (status !== "ready") return;
    const cost = currentChatModel?.pebbitQuantity ?? 0;
    // The balance is compared after the confirmation, against the cost read when the button was
    // pressed.
    confirmPayment(cost, () => (canPay(cost) ? run() : explainShortBalance()));
  }

  return {
    sendMessage(message = "", options: SendOptions = {}) {
      pay(async () => {
        // Stays undefined when the turn has a single version, which skips the trimming below.
        const selected = hasVersions ? newestMessage : undefined;
        const isAccepted = await ask({
          event: message ? "send" : "autoPlay",
          kind: { ...options, message, isReroll: false },
          prevMessageId: newestMessage?._id,
          restoreInput: message ? roomInput.startSending(message) : undefined,
        });
        // The server deletes the other versions.
        if (isAccepted && selected) filterMessageByTurn(selected);
      });
    },

    rerollMessage() {
      // Only an answer can be rerolled; an empty list or a newest message of another role does
      // nothing.
      if (newestMessage?.role !== "assistant") return;
      const { parentMessageId } = newestMessage;
      pay(() => {
        // Select the new version.
        useSelectedVersionStore.getState().selectVersion(parentMessageId ?? "");
        void ask({ event: "reroll", kind: { message: "", isReroll: true }, parentMessageId });
      });
    },
  };
}
