/*
 * Turns presses in an episode chat into socket requests, and shares the input's state and actions
 * with the room's components. A press passes its checks in order: the stream must be ready, the
 * model available, and a written draft given up where a suggestion would replace it. After that a
 * request is built from `REQUEST` and handed to the socket. Actions and changing state travel in
 * two contexts, so a component can subscribe to the one it needs.
 */
import { type ReactNode, useEffect, useRef, useState } from "react";
import { Keyboard } from "react-native";
import { useStableActions } from "@/components/common/hooks/callbacks";
import { focusForKeyboardUser } from "@/components/common/layers/focus";
import { confirmDiscardDraft, episodeChatDraftKey } from "@/features/chat/drafts";
import { useMessageLengthLimit, useRoomInput } from "@/features/chat/roomInput";
import { composeContentWithShortcutChip, describeShortcut } from "@/features/shortcuts/shortcutText";
import { isEmptyMessage } from "@/lib/markdownText";
import { useLogEpisodeChatEvent } from "./analytics/roomEvents";
import {
  type EpisodeChatAction,
  EpisodeChatActionContext,
  EpisodeChatActionStateContext,
} from "./contexts/EpisodeChatActionContext";
import { useEpisodeChatDataAction, useEpisodeChatDataState } from "./contexts/EpisodeChatDataContext";
import {
  EpisodeChatStreamingStatus,
  type GenerateRequest,
  useEpisodeChatSocketAction,
  useEpisodeChatSocketState,
  useEpisodeChatSocketTransientState,
} from "./contexts/EpisodeChatSocketContext";
import { confirmContinue, confirmStop, explainUnavailableModel } from "./dialogs";
import { useMessageEditing } from "./messageEditing";
import { shouldAutoPlay } from "./messages";
import { useEpisodeChatAutoPlayGuideModalStore } from "./preferences";
import { usePatchEpisodeChat } from "./roomMutations";
import { useOpenStoryInfo } from "./storyInfo";

/**
 * The base of each request. Callers spread it first and then set the flags that apply, so a flag
 * they leave out is `false`.
 */
const REQUEST: GenerateRequest = {
  isAutoPlay: false,
  isContinue: false,
  isRecommended: false,
  isReroll: false,
  hasPressedSituationalPrompt: false,
};

const { LOADING, READY, STREAMING } = EpisodeChatStreamingStatus;

/** The room's input and the actions of its buttons. */
export function EpisodeChatActionProvider({ children }: { children: ReactNode }) {
  const room = useEpisodeChatDataState();
  const { clearEditingState } = useEpisodeChatDataAction();
  const { streamingStatus } = useEpisodeChatSocketState();
  const { lastMessage } = useEpisodeChatSocketTransientState();
  const socket = useEpisodeChatSocketAction();
  const roomInput = useRoomInput(episodeChatDraftKey(room.chatId), room.editingMessage !== null);
  // The saving flag goes into the state context, the remaining editing functions in among the
  // actions.
  const { isSavingEdit, ...editing } = useMessageEditing(roomInput, useMessageLengthLimit("episodeChat"));
  const onPressCharacterInfo = useOpenStoryInfo();
  const { mutate: patchRoom, isPending: isSavingModel } = usePatchEpisodeChat();
  const { logClickChatModelSelectBtn, logSelectChatModeBtn } = useLogEpisodeChatEvent();
  const [isInputExpanded, setIsInputExpanded] = useState(false);
  const [isModelSelectBottomSheetVisible, setIsModelSelectBottomSheetVisible] = useState(false);
  const hasPressedSituationalPrompt = useRef(false);

  const isReady = streamingStatus === READY;
  // Keeps hold of the dialog that asks about stopping, so that it can be closed from outside.
  const stopDialog = useRef<ReturnType<typeof confirmStop> | undefined>(undefined);
  useEffect(() => {
    // When the reply ends while the dialog is still open, there is nothing left to stop. On the
    // first render no dialog exists and nothing happens.
    if (isReady) void stopDialog.current?.close();
  }, [isReady]);

  // Tells whether the model sheet may open, and logs the press just in that case.
  // `whenModelAvailable` uses the answer directly as the sheet's visibility, so a busy room or a
  // prohibited character keeps it closed.
  function onPressModelSelect() {
    if (!isReady || room.characterInfo.isProhibited) return false;
    logClickChatModelSelectBtn();
    return true;
  }

  /** Runs a paid action unless the model is unavailable or being changed. */
  const whenModelAvailable = (run: () => void) => {
    // A press during the change is dropped, not queued, so no reply is generated while it is open
    // which model applies.
    if (isSavingModel) return;
    if (room.isChatModelAvailable) run();
    else explainUnavailableModel(() => setIsModelSelectBottomSheetVisible(onPressModelSelect()));
  };

  // Handles a send without text. The last message decides between auto play and a plain
  // continuation, and both take the same request.
  function continueWithoutMessage(request: GenerateRequest) {
    const generate = () =>
      (shouldAutoPlay(lastMessage) ? socket.handleAutoPlay : socket.handleContinue)(request);
    const { isConfirmed, setAutoPlayGuideModal } = useEpisodeChatAutoPlayGuideModalStore.getState();
    // Before the guide has been confirmed, generating happens solely in the dialog's callback, so
    // dismissing the dialog sends nothing.
    if (isConfirmed) generate();
    else
      confirmContinue("click", () => {
        setAutoPlayGuideModal(true);
        generate();
      });
  }

  function sendOrContinue(actionType: "click" | "pull") {
    Keyboard.dismiss();
    const { chip } = roomInput;
    const text = roomInput.readText();
    const isAutoPlay = isEmptyMessage(text);
    const request: GenerateRequest = {
      ...REQUEST,
      actionType,
      hasPressedSituationalPrompt: hasPressedSituationalPrompt.current,
      isAutoPlay,
      shortcutUsage: describeShortcut(text, chip),
    };
    // The flag counts for one request. It has been copied into `request` above; resetting it any
    // earlier would lose it.
    hasPressedSituationalPrompt.current = false;
    if (isAutoPlay) {
      // Text that counts as empty may still hold characters, and these would otherwise stay in the
      // field.
      roomInput.setInput("");
      continueWithoutMessage(request);
    } else
      socket.handleSend({
        ...request,
        message: composeContentWithShortcutChip(text, chip),
        restoreInput: roomInput.startSending(text),
      });
  }

  // Sends a suggestion as the user's message. Editing ends first, so that the input no longer
  // belongs to the message being edited when `startSending` takes over the text.
  function sendSuggestion(text: string) {
    clearEditingState();
    Keyboard.dismiss();
    focusForKeyboardUser(roomInput.inputRef);
    socket.handleSend({
      ...REQUEST,
      isRecommended: true,
      message: text,
      restoreInput: roomInput.startSending(text),
    });
  }

  // Puts a suggestion into the input without sending it. The chip is removed too, since it
  // belonged to the text that is being replaced.
  function editSuggestion(text: string) {
    clearEditingState();
    roomInput.fill({ text, chip: null });
    roomInput.inputRef.current?.focus();
  }

  const actions = useStableActions<Omit<EpisodeChatAction, "inputRef">>({
    readInput: roomInput.readText,
    ...editing,
    setInput: roomInput.setInput,
    setChip: roomInput.setChip,
    setSelection: roomInput.setSelection,
    // A ref is enough: nothing on screen depends on the flag, and the next send reads it.
    setHasPressedSituationalPrompt(hasPressed) {
      hasPressedSituationalPrompt.current = hasPressed;
    },
    setIsInputExpanded,
    setIsModelSelectBottomSheetVisible,
    onPressModelSelect,
    onPressModel(model) {
      // The sheet closes even if the choice changes nothing.
      setIsModelSelectBottomSheetVisible(false);
      // The replacement of a removed model is displayed, but not saved yet.
      if (room.isChatModelAvailable && model._id === room.currentChatModel._id) return;
      logSelectChatModeBtn(model);
      patchRoom({ params: { chatId: room.chatId, chatModelId: model._id } });
    },
    onPressCharacterInfo,
    // The send button has two roles. While a reply is loading or streaming, a press asks whether
    // to stop; when the room is ready, it sends or continues. In any other status it does nothing.
    onPressSend(actionType = "click") {
      if (streamingStatus === LOADING || streamingStatus === STREAMING)
        stopDialog.current = confirmStop(socket.handleStop);
      else if (isReady) whenModelAvailable(() => sendOrContinue(actionType));
    },
    onPressContinue() {
      if (!isReady) return;
      whenModelAvailable(() => {
        focusForKeyboardUser(roomInput.inputRef);
        // Unlike sending an empty input, this skips both the guide and the choice of auto play,
        // and leaves a written draft in place.
        socket.handleContinue({ ...REQUEST, isContinue: true });
      });
    },
    // Status and model are checked before the draft, so nobody is asked to give up a text for a
    // message that couldn't be sent.
    onPressRecommendedChatAnswer(text) {
      if (!isReady) return;
      whenModelAvailable(() => {
        confirmDiscardDraft({ purpose: "send", written: roomInput.readText(), next: text }, () =>
          sendSuggestion(text),
        );
      });
    },
    // Has no check for a ready stream or an available model, because it fills the input and
    // generates nothing. A suggestion can thus be edited while a reply is still streaming.
    onPressEditRecommendedChatAnswer(text) {
      confirmDiscardDraft({ purpose: "edit", written: roomInput.readText(), next: text }, () =>
        editSuggestion(text),
      );
    },
  });

  return (
    <EpisodeChatActionContext value={{ inputRef: roomInput.inputRef, ...actions }}>
      <EpisodeChatActionStateContext
        value={{
          input: roomInput.input,
          chip: roomInput.chip,
          selection: roomInput.selection,
          isSavingEdit,
          isInputExpanded,
          isModelSelectBottomSheetVisible,
        }}
      >
        {children}
      </EpisodeChatActionStateContext>
    </EpisodeChatActionContext>
  );
}
