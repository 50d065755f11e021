/*
 * Returns the send button's press handler, which checks that the room can take a message, picks
 * one of two socket events and hands over the composed text. Free talk is sent at once, while a
 * playing message is sent from the callback of `askToPay`.
 */
import type { RoomInput } from "@/features/chat/roomInput";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import {
  type PartySendRequest,
  usePartyChatSocketAction,
  usePartyChatSocketState,
} from "@/features/partyChat/contexts/PartyChatSocketContext";
import { composeContentWithShortcutChip } from "@/features/shortcuts/composeContentWithShortcutChip";
import { describeShortcut } from "@/features/shortcuts/describeShortcut";
import { isEmptyMessage } from "@/lib/markdownText";
import { askToPay } from "./askToPay";

/** The send button: user talk is free, playing messages cost pebbits. */
export function useSendPartyMessage(roomInput: RoomInput) {
  const { blockedText, partyChatId, userTalkEnabled, userTurnStatus } = usePartyChatDataState();
  const { isConnected, streamingMessage } = usePartyChatSocketState();
  const { handleSendMessage } = usePartyChatSocketAction();

  function send(eventName: PartySendRequest["eventName"]) {
    // The text is read here and not at the press, so the paid path sends what the input holds when
    // `askToPay` calls back; input that is empty by then sends nothing.
    const text = roomInput.readText();
    if (isEmptyMessage(text)) return;
    const { chip } = roomInput;
    void handleSendMessage({
      eventName,
      message: composeContentWithShortcutChip(text, chip),
      partyChatId,
      restoreInputCallback: roomInput.startSending(text),
      shortcutUsage: describeShortcut(text, chip),
    });
  }

  return function onPressHandleStream() {
    // These conditions hold back free talk as well as paid messages.
    const isReady = isConnected && !blockedText && userTurnStatus !== "skipped" && !streamingMessage;
    if (!isReady || isEmptyMessage(roomInput.readText())) return;
    if (userTalkEnabled) send("sendUserTalkMessage");
    else askToPay("message", () => send("sendPlayingMessage"));
  };
}
