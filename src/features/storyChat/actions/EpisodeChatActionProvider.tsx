/*
 * Owns the input of an episode room and turns presses into requests on the socket actions. A press
 * is first checked against the streaming status, then against the chat mode in whenModelAvailable,
 * and then becomes a request built on REQUEST that dispatch passes on. The text comes from the
 * draft behind roomInput, so sending, suggestions and edits all work on the same input. The
 * handlers are published in one context and the drawn values in another.
 */
import { type ReactNode, useRef, useState } from "react";
import { Keyboard } from "react-native";
import { useToast } from "@/components/common/popups/useToast";
import { ChatMessageListSortOrder } from "@/features/chat/enums";
import { useMessageLengthLimit } from "@/features/chat/useMessageLengthLimit";
import { composeContentWithShortcutChip } from "@/features/shortcuts/composeContentWithShortcutChip";
import { hasNaturalLanguageBesidesShortcut } from "@/features/shortcuts/hasNaturalLanguageBesidesShortcut";
import type { ShortcutChip } from "@/features/shortcuts/records";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/useLogEpisodeChatEvent";
import {
  type EpisodeChatAction,
  EpisodeChatActionContext,
  EpisodeChatActionStateContext,
} from "@/features/storyChat/contexts/EpisodeChatActionContext";
import {
  useEpisodeChatDataAction,
  useEpisodeChatDataState,
} from "@/features/storyChat/contexts/EpisodeChatDataContext";
import {
  type GenerateRequest,
  type ShortcutUsage,
  useEpisodeChatSocketAction,
  useEpisodeChatSocketState,
  useEpisodeChatSocketTransientState,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { EpisodeChatStreamingStatus } from "@/features/storyChat/enums";
import { shouldAutoPlay } from "@/features/storyChat/messages/shouldAutoPlay";
import { useEpisodeChatAutoPlayGuideModalStore } from "@/features/storyChat/preferences/useEpisodeChatAutoPlayGuideModalStore";
import { usePatchEpisodeChat } from "@/features/storyChat/room/usePatchEpisodeChat";
import {
  askToEditOverDraft,
  askToGoOn,
  askToSendOverDraft,
  askToStop,
  explainUnavailableModel,
} from "./dialogs";
import { useOpenStoryInfo } from "./useOpenStoryInfo";
import { useRoomInput } from "./useRoomInput";
import { useStableActions } from "./useStableActions";
import { useSubmitEdit } from "./useSubmitEdit";

/**
 * Spread first in each request, so the fields written after it win. It sets no actionType, message
 * or restoreInput; requests that need them add them.
 */
const REQUEST: GenerateRequest = {
  isAutoPlay: false,
  isContinue: false,
  isRecommended: false,
  isReroll: false,
  hasPressedSituationalPrompt: false,
};

const { DESC, ASC } = ChatMessageListSortOrder;
const { LOADING, READY, STREAMING } = EpisodeChatStreamingStatus;

function describeShortcut(text: string, chip: ShortcutChip | null): ShortcutUsage | undefined {
  // Usage is reported only for a chip that has all its origin fields. isPinned is compared with
  // undefined because false is a valid value. A chip rebuilt by readContentForInput has only an
  // id, name and start, so it gives undefined.
  if (!chip?.sourceType || !chip.inputMethod || chip.isPinned === undefined) return undefined;
  const { _id, name, sourceType, inputMethod, isPinned } = chip;
  const hasNaturalLanguage = hasNaturalLanguageBesidesShortcut(text, chip);
  return { id: _id, name, sourceType, inputMethod, isPinned, hasNaturalLanguage };
}

/** The room's input, and what the reader can do with it and with the newest answer. */
export function EpisodeChatActionProvider({ children }: { children: ReactNode }) {
  const toast = useToast();
  const room = useEpisodeChatDataState();
  const { clearEditingState, setSortOrder } = useEpisodeChatDataAction();
  const { streamingStatus } = useEpisodeChatSocketState();
  const { lastMessage } = useEpisodeChatSocketTransientState();
  const socket = useEpisodeChatSocketAction();
  const roomInput = useRoomInput(room.chatId);
  const longestMessage = useMessageLengthLimit("episodeChat");
  const onPressSubmitEdit = useSubmitEdit(roomInput, longestMessage);
  const onPressCharacterInfo = useOpenStoryInfo();
  const { mutate: patchRoom } = usePatchEpisodeChat();
  const { logClickChatModelSelectBtn, logSelectChatModeBtn } = useLogEpisodeChatEvent();
  const [isInputExpanded, setIsInputExpanded] = useState(false);
  const [isModelSelectBottomSheetVisible, setIsModelSelectBottomSheetVisible] = useState(false);
  // A ref is enough because the flag is read only when a message is sent; changing it need not
  // redraw anything.
  const hasPressedSituationalPrompt = useRef(false);

  const isReady = streamingStatus === READY;

  // The result says whether the model sheet may open: false while an answer is under way or the
  // story is prohibited, and then no click is logged either.
  function onPressModelSelect() {
    if (!isReady || room.characterInfo.isProhibited) return false;
    logClickChatModelSelectBtn();
    return true;
  }

  /** Runs what costs pebbits; without a usable chat mode the reader is asked to choose another first. */
  const whenModelAvailable = (run: () => void) => {
    if (room.isChatModelAvailable) run();
    else explainUnavailableModel(() => setIsModelSelectBottomSheetVisible(onPressModelSelect()));
  };

  /** The newest answer must be in sight: a list that stands oldest-first is turned round before. */
  function dispatch(request: GenerateRequest, generate: (request: GenerateRequest) => void) {
    if (room.sortOrder === ASC) {
      socket.setScheduledSubmitMessage(request);
      setSortOrder(DESC);
    } else generate(request);
  }

  function goOnWithoutMessage(request: GenerateRequest) {
    const generate = () =>
      dispatch(request, shouldAutoPlay(lastMessage) ? socket.handleAutoPlay : socket.handleContinue);
    // Reads the store at the moment of the press, without subscribing to it. Until the guide is
    // confirmed, the request waits in the callback given to askToGoOn.
    const { isConfirmed, setAutoPlayGuideModal } = useEpisodeChatAutoPlayGuideModalStore.getState();
    if (isConfirmed) generate();
    else
      askToGoOn("click", () => {
        setAutoPlayGuideModal(true);
        generate();
      });
  }

  function sendOrGoOn(actionType: "click" | "pull") {
    const { chip, readText, giveBack, clear } = roomInput;
    // Reads the draft from the store instead of the drawn input, so characters typed since the
    // last render are included.
    const text = readText();
    // A text of exactly the limit passes. The check comes before clear, so a text that is too long
    // stays in the input. The bare text is measured, before the chip is composed into it.
    if (text.length > longestMessage) {
      toast({ title: `${longestMessage}글자 이하로 입력해 주세요` });
      return;
    }
    Keyboard.dismiss();
    const request: GenerateRequest = {
      ...REQUEST,
      actionType,
      hasPressedSituationalPrompt: hasPressedSituationalPrompt.current,
      isAutoPlay: text === "",
      message: composeContentWithShortcutChip(text, chip),
      // Closes over the text and chip from before the clearing. If "hi" is refused after "yo" was
      // typed, giveBack writes "hi", a line break and "yo", with the cursor at 3 + 2 = 5.
      restoreInput: () => giveBack({ text, chip }),
      shortcutUsage: describeShortcut(text, chip),
    };
    clear();
    // Must come after the request was built, which copies the current value; reset earlier, the
    // request would carry false.
    hasPressedSituationalPrompt.current = false;
    // Only an empty string goes on without a message; a single space still counts as text and is
    // sent.
    if (text) dispatch(request, socket.handleSend);
    else goOnWithoutMessage(request);
  }

  // Drops any running edit and the draft before sending, which is why the caller asks first when
  // the input holds text.
  function sendSuggestion(text: string) {
    clearEditingState();
    Keyboard.dismiss();
    roomInput.clear();
    dispatch({ ...REQUEST, isRecommended: true, message: text }, socket.handleSend);
  }

  function editSuggestion(text: string) {
    clearEditingState();
    roomInput.fill({ text, chip: null });
    roomInput.inputRef.current?.focus();
  }

  // inputRef is left out of this type because it is added beside the actions in the context value.
  const actions = useStableActions<Omit<EpisodeChatAction, "inputRef">>({
    readInput: roomInput.readText,
    fillInput: roomInput.fill,
    setInput: roomInput.setInput,
    setChip: roomInput.setChip,
    setSelection: roomInput.setSelection,
    setHasPressedSituationalPrompt(hasPressed) {
      hasPressedSituationalPrompt.current = hasPressed;
    },
    setIsInputExpanded,
    setIsModelSelectBottomSheetVisible,
    onPressModelSelect,
    onPressModel(model) {
      setIsModelSelectBottomSheetVisible(false);
      // Choosing the model already in use just closes the sheet, with no log and no request.
      if (model._id === room.currentChatModel._id) return;
      logSelectChatModeBtn(model);
      patchRoom({ params: { chatId: room.chatId, chatModelId: model._id } });
    },
    onPressCharacterInfo,
    onPressSend(actionType = "click") {
      // While an answer loads or streams, the same button offers to stop it. This comes before the
      // model check, so stopping works even when the chat mode is unavailable. In any other status
      // that is not READY the press does nothing.
      if (streamingStatus === LOADING || streamingStatus === STREAMING) askToStop(socket.handleStop);
      else if (isReady) whenModelAvailable(() => sendOrGoOn(actionType));
    },
    onPressSubmitEdit,
    // Leaves the draft in place and skips the auto play guide, unlike sending an empty input.
    onPressContinue() {
      if (isReady)
        whenModelAvailable(() => dispatch({ ...REQUEST, isContinue: true }, socket.handleContinue));
    },
    onPressRecommendedChatAnswer(text) {
      if (!isReady) return;
      whenModelAvailable(() => {
        if (roomInput.input) askToSendOverDraft(() => sendSuggestion(text));
        else sendSuggestion(text);
      });
    },
    // Needs neither a ready status nor a usable model, since it only fills the input and sends
    // nothing.
    onPressEditRecommendedChatAnswer(text) {
      if (roomInput.input) askToEditOverDraft(() => editSuggestion(text));
      else editSuggestion(text);
    },
  });

  return (
    <EpisodeChatActionContext value={{ inputRef: roomInput.inputRef, ...actions }}>
      <EpisodeChatActionStateContext
        value={{
          input: roomInput.input,
          chip: roomInput.chip,
          selection: roomInput.selection,
          isInputExpanded,
          isModelSelectBottomSheetVisible,
        }}
      >
        {children}
      </EpisodeChatActionStateContext>
    </EpisodeChatActionContext>
  );
}
