import { useEffect, useRef, useState } from "react";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import type { RoomInput } from "@/features/chatEngine/drafts/useRoomInput";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import {
  type PartySendRequest,
  usePartyChatSocketAction,
  usePartyChatSocketState,
} from "@/features/partyChat/contexts/PartyChatSocketContext";
import { composeContentWithShortcutChip } from "@/features/shortcuts/composeContentWithShortcutChip";
import { describeShortcut } from "@/features/shortcuts/describeShortcut";
import { isEmptyMessage } from "@/lib/isEmptyMessage";
import { askToPay } from "./askToPay";
import { useReadWayToSend } from "./useReadWayToSend";

/** Sends what stands in the input, one message at a time. Until it goes out, the text stays where it is. */
export function useSendPartyMessage(roomInput: RoomInput) {
  const { blockedText, partyChatId, partyChatStatus, userTurnStatus } = usePartyChatDataState();
  const { isConnected, streamingMessage } = usePartyChatSocketState();
  const { handleSendMessage } = usePartyChatSocketAction();
  const { handleErrorWithToast } = useApiErrorHandler();
  const readWayToSend = useReadWayToSend();
  const [isSending, setIsSending] = useState(false);

  // What was written as talk before the story began, or waited here from then.
  const isMeantAsTalk = useRef(true);
  const { input } = roomInput;
  useEffect(() => {
    if (input === "") isMeantAsTalk.current = false;
    else if (partyChatStatus !== "playing") isMeantAsTalk.current = true;
  }, [input, partyChatStatus]);

  async function send(eventName: PartySendRequest["eventName"]) {
    // What was sent before and is not known to have arrived goes out with it.
    roomInput.giveBack();
    const text = roomInput.readText();
    if (isEmptyMessage(text)) return;
    const isTalk = eventName === "sendUserTalkMessage";
    const chip = isTalk ? null : roomInput.readChip();
    setIsSending(true);
    await handleSendMessage({
      eventName,
      message: composeContentWithShortcutChip(text, chip),
      requestId: roomInput.startSending(text),
      partyChatId,
      restoreInputCallback() {
        if (isTalk) isMeantAsTalk.current = true;
        roomInput.giveBack();
      },
      shortcutUsage: describeShortcut(text, chip),
    });
    setIsSending(false);
  }

  return {
    isSending,
    async onPressHandleStream() {
      const isReady = isConnected && !blockedText && userTurnStatus !== "skipped";
      if (!isReady || isSending || streamingMessage || isEmptyMessage(roomInput.readText())) return;
      setIsSending(true);
      const way = await readWayToSend().catch(handleErrorWithToast);
      setIsSending(false);
      if (way === "sendPlayingMessage")
        askToPay("message", () => void send(way), { isSurprising: isMeantAsTalk.current });
      else if (way) await send(way);
    },
  };
}
