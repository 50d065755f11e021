import { useRef } from "react";
import { useToast } from "@/components/common/popups/useToast";
import { useCharacterChatAnswers } from "@/features/characterChat/contexts/CharacterChatAnswersContext";
import type { SendOptions } from "@/features/characterChat/contexts/CharacterChatLogicContext";
import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";
import { useCharacterChatMessageListActions } from "@/features/characterChat/messages/useCharacterChatMessageListActions";
import type { CharacterChatMessage } from "@/features/characterChat/records";
import type { RoomInput } from "@/features/chatEngine/drafts/useRoomInput";
import { useSelectedVersionStore } from "@/features/chatEngine/messages/useSelectedVersionStore";
import { NO_LINE } from "@/lib/NO_LINE";
import { askToPay } from "./askToPay";
import { useCheckPebbitCount } from "./useCheckPebbitCount";

/** So long a press waits for a room that was just opened. */
const ENTRY_MS = 2000;

type Options = {
  roomInput: RoomInput;
  /** The version on screen of the newest turn. */
  newestMessage?: CharacterChatMessage;
  hasVersions: boolean;
  isStreaming: boolean;
  /** Brings the room to the mode that is shown, where its own is gone. */
  keepShownModel: () => void;
};

/** What the reader can ask the character for. Each press asks once. */
export function useCharacterChatActions({ newestMessage, hasVersions, isStreaming, ...room }: Options) {
  const toast = useToast();
  const { chatId, waitForReady } = useCharacterChatSocket();
  const { ask } = useCharacterChatAnswers();
  const { filterMessageByTurn, getFirstChatMessage } = useCharacterChatMessageListActions(chatId);
  const { cost, checkPebbitCount } = useCheckPebbitCount();
  const isWaiting = useRef(false);

  /** Nothing leaves the input before the room can take it. */
  function whenReady(run: () => Promise<void>) {
    if (isStreaming || isWaiting.current) return;
    const seenId = getFirstChatMessage()?._id;
    askToPay(cost, async () => {
      if (isWaiting.current) return;
      isWaiting.current = true;
      try {
        if (!(await checkPebbitCount())) return;
        await waitForReady(ENTRY_MS);
      } catch {
        toast({ title: NO_LINE });
        return;
      } finally {
        isWaiting.current = false;
      }
      // What came while the room was found out about is to be read first.
      if (getFirstChatMessage()?._id !== seenId) return;
      room.keepShownModel();
      await run();
    });
  }

  /** What was sent before and is not known to have arrived goes out with what is in the input. */
  function takeInput(message: string, { isRecommended }: SendOptions) {
    const { roomInput } = room;
    if (isRecommended || !message) return message;
    roomInput.giveBack();
    return roomInput.readText() || message;
  }

  return {
    sendMessage(message = "", options: SendOptions = {}) {
      whenReady(async () => {
        const text = takeInput(message, options);
        const chosen = hasVersions ? newestMessage : undefined;
        const isTaken = ask({
          event: text ? "send" : "autoPlay",
          kind: { ...options, message: text, isReroll: false },
          prevMessageId: newestMessage?._id,
          ...(text && {
            messageId: room.roomInput.startSending(text),
            restoreInput: room.roomInput.giveBack,
          }),
        });
        if (!(await isTaken) || !chosen) return;
        // The talk goes on from the version on screen; the others are gone for good, as the server has agreed.
        filterMessageByTurn(chosen);
        useSelectedVersionStore.getState().selectVersion(chosen.parentMessageId ?? "");
      });
    },

    rerollMessage() {
      if (newestMessage?.role !== "assistant") return;
      const { _id: chosenVersionId, parentMessageId } = newestMessage;
      whenReady(async () => {
        // The new version is what is paid for: it shows from its first word on.
        useSelectedVersionStore.getState().selectVersion(parentMessageId ?? "");
        await ask({
          event: "reroll",
          kind: { message: "", isReroll: true, chosenVersionId },
          parentMessageId,
        });
      });
    },
  };
}
