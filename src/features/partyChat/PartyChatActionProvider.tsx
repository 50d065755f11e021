/*
 * Turns the room's data and socket state into the input, handlers and button states that controls
 * read from two contexts. Button presses are logged and passed on to the socket actions;
 * proceeding and sending a playing message go through a payment confirmation first. The text to
 * send comes from the room input, which is read at the moment of sending. An effect also offers a
 * replacement when the party's chat model is no longer available. The data and socket contexts
 * have to be provided above this component.
 */
import { type ReactNode, useEffect, useEffectEvent } from "react";
import { useStableActions } from "@/components/common/hooks/callbacks";
import { partyChatDraftKey } from "@/features/chat/drafts";
import { useDeprecatedChatModelDialog } from "@/features/chat/models";
import { type RoomInput, useRoomInput } from "@/features/chat/roomInput";
import { composeContentWithShortcutChip, describeShortcut } from "@/features/shortcuts/shortcutText";
import { isEmptyMessage } from "@/lib/markdownText";
import { useLogPartyChatAction } from "./analytics";
import { confirmPayment } from "./confirmPayment";
import {
  type PartyActionButton,
  type PartyChatAction,
  PartyChatActionContext,
  PartyChatActionStateContext,
} from "./contexts/PartyChatActionContext";
import { usePartyChatDataState } from "./contexts/PartyChatDataContext";
import {
  type PartySendRequest,
  usePartyChatSocketAction,
  usePartyChatSocketState,
} from "./contexts/PartyChatSocketContext";
import { useIsSavingPartyChatSettings, usePatchPartyChatReplacementModel } from "./mutations";
import type { PartyChatEmoji } from "./records";

/** Members can skip after this number of messages. */
const MIN_MESSAGES_TO_SKIP = 2;

/** The buttons of a turn. */
function usePartyChatSetup() {
  const { currentMemberCount, isManager, partyChatStatus, userTurnStatus } = usePartyChatDataState();
  const { currentTurnCount, streamingMessage } = usePartyChatSocketState();
  const socket = usePartyChatSocketAction();
  const log = useLogPartyChatAction();
  const isStreaming = streamingMessage !== undefined;
  const isStarting = isManager && partyChatStatus === "waiting";
  // Proceeding takes the manager and at least one turn: a currentTurnCount of 0 disables it, 1
  // does not.
  const isProceedingDisabled = !isManager || currentTurnCount < 1;

  // The manager of a waiting party gets the start button, enabled from two members on. Every other
  // case gets the skip props, even an ordinary member of a waiting party, for whom
  // isShowingActionButton is false.
  const actionButtonProps: PartyActionButton = isStarting
    ? {
        type: "start",
        text: "파티챗 시작하기",
        disabled: currentMemberCount < 2,
        onPress() {
          log.logPressStartPartyChat();
          void socket.handleStartPartyChat();
        },
      }
    : {
        type: "skip",
        text: "건너뛰기",
        disabled: isStreaming || userTurnStatus !== "none" || currentTurnCount < MIN_MESSAGES_TO_SKIP,
        onPress() {
          log.logPressSkip();
          void socket.handleSkip();
        },
      };

  return {
    actionButtonProps,
    isProceedingDisabled,
    isSendingDisabled: userTurnStatus === "skipped" || isStreaming,
    isShowingActionButton: partyChatStatus === "playing" || isStarting,
    isShowingProceedButton: isManager && partyChatStatus === "playing",
    onPressEmoji(emoji: PartyChatEmoji) {
      log.logPressEmoji(emoji);
      void socket.handleSendEmoji({ partyChatEmojiId: emoji._id });
    },
    onPressProceed() {
      // A streaming answer has to be checked here as well, because isProceedingDisabled covers
      // only the role and the turn count.
      if (isProceedingDisabled || isStreaming) return;
      // Logging and the request sit in the callback, so neither happens unless confirmPayment
      // calls it.
      confirmPayment("proceed", () => {
        log.logPressProceed();
        void socket.handleProceed();
      });
    },
    onPressRetry() {
      log.logPressRetry();
      void socket.handleRetry();
    },
  };
}

/** The send button: user talk is free, playing messages cost pebbits. */
function useSendPartyMessage(roomInput: RoomInput) {
  const { blockedText, partyChatId, userTalkEnabled, userTurnStatus } = usePartyChatDataState();
  const { isConnected, streamingMessage } = usePartyChatSocketState();
  const { handleSendMessage } = usePartyChatSocketAction();

  function send(eventName: PartySendRequest["eventName"]) {
    // The text is read again because send may run later, from the confirmation, when the input can
    // have changed or become empty.
    const text = roomInput.readText();
    if (isEmptyMessage(text)) return;
    const { chip } = roomInput;
    // startSending runs while these arguments are built, so before the request leaves. The
    // function it returns is what the socket provider calls to restore the input when an ack
    // reports anything but success.
    void handleSendMessage({
      eventName,
      message: composeContentWithShortcutChip(text, chip),
      partyChatId,
      restoreInputCallback: roomInput.startSending(text),
      shortcutUsage: describeShortcut(text, chip),
    });
  }

  return function onPressHandleStream() {
    // A press that fails these checks is dropped before startSending has run, so the typed text
    // stays as it is.
    const isReady = isConnected && !blockedText && userTurnStatus !== "skipped" && !streamingMessage;
    if (!isReady || isEmptyMessage(roomInput.readText())) return;
    // userTalkEnabled is true whenever the party is not playing, so the confirmation is reached
    // only in a playing party whose settings turn off sending user talk.
    if (userTalkEnabled) send("sendUserTalkMessage");
    else confirmPayment("message", () => send("sendPlayingMessage"));
  };
}

/** Shows all members that the party's model was removed. Each can switch to the replacement. */
function useReplacementDialog() {
  const { deprecateAnnouncementId, isChatModelAvailable, partyChatId } = usePartyChatDataState();
  const showDialog = useDeprecatedChatModelDialog();
  const { logPressModelUnavailableModalBtn } = useLogPartyChatAction();
  const { mutateAsync: replaceModel } = usePatchPartyChatReplacementModel(partyChatId);
  // As an effect event it reads the latest announcement id and handlers without being a
  // dependency, so a change in them does not open the dialog again.
  const openDialog = useEffectEvent(() =>
    showDialog({
      announcementId: deprecateAnnouncementId,
      logPressAction: logPressModelUnavailableModalBtn,
      onConfirm: () => replaceModel(),
    }),
  );
  // Compared with false because the value is undefined until the party has loaded, which must not
  // count as removed.
  const isModelRemoved = isChatModelAvailable === false;
  useEffect(() => {
    if (isModelRemoved) openDialog();
  }, [isModelRemoved]);
}

/** Provides the room's input and buttons. */
export function PartyChatActionProvider({ children }: { children: ReactNode }) {
  const { partyChatId } = usePartyChatDataState();
  // PartyChatSocketProvider flushes and resolves the pending text under this same key, so the two
  // have to stay equal.
  const roomInput = useRoomInput(partyChatDraftKey(partyChatId));
  const onPressHandleStream = useSendPartyMessage(roomInput);
  // isSendingDisabled is taken out to be combined with the saving state, and the handlers go to
  // the actions context. What remains in buttons is display state.
  const { isSendingDisabled, onPressEmoji, onPressProceed, onPressRetry, ...buttons } = usePartyChatSetup();
  const isSavingSettings = useIsSavingPartyChatSettings();
  useReplacementDialog();

  const actions = useStableActions<Omit<PartyChatAction, "inputRef">>({
    setInput: roomInput.setInput,
    setChip: roomInput.setChip,
    setSelection: roomInput.setSelection,
    onPressHandleStream,
    onPressProceed,
    onPressRetry,
    onPressEmoji,
  });
  const { input, chip, selection, inputRef } = roomInput;
  return (
    <PartyChatActionContext value={{ inputRef, ...actions }}>
      <PartyChatActionStateContext
        value={{
          input,
          chip,
          selection,
          isSendingDisabled: isSendingDisabled || isSavingSettings,
          ...buttons,
        }}
      >
        {children}
      </PartyChatActionStateContext>
    </PartyChatActionContext>
  );
}
