import { useRef } from "react";
import { Keyboard } from "react-native";
import { useBlurWithKeyboard, useSituationMarker } from "@/components/chat/input/inputHooks";
import { useDebouncedCallback } from "@/components/common/hooks/callbacks";
import { useKeyboardStore } from "@/components/common/layouts/useKeyboardStore";
import {
  useCharacterChatInputState,
  useCharacterChatLogic,
  useCharacterChatLogicAction,
  useCharacterChatNewestTurn,
  useCharacterChatSuggestion,
} from "@/features/characterChat/contexts/CharacterChatLogicContext";
import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";
import { isEmptyMessage } from "@/lib/markdownText";
import { Analytics } from "@/services/analytics/Analytics";

const DOUBLE_TAP_MS = 500;
/** By then the list has taken in a changed message. */
const SETTLE_MS = 250;
const ANSWERS = ["assistant", "starting-set-assistant"];

/** The first press counts: the second one of a double tap would be paid, too. */
const useOnePress = (onPress: () => unknown) =>
  useDebouncedCallback(onPress, [], DOUBLE_TAP_MS, { leading: true, trailing: false });

/** What the room's bar shows and does: it writes, changes and deletes messages, and asks for suggestions. */
export function useCharacterChatInput() {
  const { character, chatId } = useCharacterChatSocket();
  const { isStreaming, streamStatus, editingMessageId, isEditPending, deleteSelectedId, isDeletePending } =
    useCharacterChatLogic();
  const { newestMessage } = useCharacterChatNewestTurn();
  const { suggestion, isSuggestionLoading } = useCharacterChatSuggestion();
  const { inputValue, selection } = useCharacterChatInputState();
  const action = useCharacterChatLogicAction();
  const { inputRef, setInputValue, setSelection } = action;
  const keyboardOpen = useKeyboardStore(({ keyboardVisible }) => keyboardVisible);
  const hasMarker = useRef(false);
  const { addMarker, ...caret } = useSituationMarker({
    inputRef,
    selection,
    setSelection,
    setText: setInputValue,
  });

  useBlurWithKeyboard(inputRef);

  const isPanelOpen = suggestion !== null || isSuggestionLoading;

  return {
    isStreaming,
    /** The room knows its newest messages, and no answer is on its way. */
    isReady: streamStatus === "ready",
    canGenerateSuggestion: ANSWERS.includes(newestMessage?.role ?? ""),
    showCancelButton: editingMessageId !== null || (isPanelOpen && !keyboardOpen),
    deleteState: { isPending: isDeletePending, selectedId: deleteSelectedId },
    editingId: editingMessageId,
    isEditPending,
    input: { ref: inputRef, value: inputValue, setValue: setInputValue, selection, ...caret },

    onPressSuggestion: useOnePress(() => {
      // The panel stands where the keyboard is.
      if (keyboardOpen) Keyboard.dismiss();
      if (isStreaming || isSuggestionLoading || (suggestion && keyboardOpen)) return;
      if (suggestion) action.removeSuggestion();
      else action.getSuggestion();
    }),

    play: useOnePress(() => {
      if (isStreaming) return;
      action.removeSuggestion();
      const isEmpty = isEmptyMessage(inputValue);
      if (isEmpty) setInputValue("");
      action.sendMessage(isEmpty ? "" : inputValue, {
        actionType: "click",
        asteriskClicked: hasMarker.current,
        isRecommended: false,
      });
      hasMarker.current = false;
    }),

    onPressAddAsterisk() {
      addMarker();
      hasMarker.current = true;
      Analytics.logEvent("click_chat_situation_action", {
        character_category: "",
        character_genre: character.genre?.name,
        character_id: character._id,
        character_name: character.name,
        character_target: character.target,
        chat_id: chatId,
        creator_id: character.creator.zorliUid,
        creator_name: character.creator.nickname,
        feature_name: "single_character",
        prompt_category: "",
        service_detail: "chat",
        visibility: character.visibility,
      });
    },

    onPressConfirmEdit: useOnePress(async () => {
      if (isStreaming || !editingMessageId) return;
      try {
        await action.saveEdit(inputValue);
      } catch {
        // The failure has been explained, and edit mode stays.
        return;
      }
      // The message grows while the input shrinks: the list can't tell that the reader was at its end.
      if (editingMessageId === newestMessage?._id) setTimeout(action.scrollToTop, SETTLE_MS);
    }),

    onPressDelete: useOnePress(async () => {
      if (isStreaming || !deleteSelectedId) return;
      try {
        await action.deleteMessage(deleteSelectedId);
        action.setDeleteSelectedId(null);
        action.setSelectedMessageInGroup(null);
      } catch {
        // The reader has been told, and can try again.
      }
    }),

    onPressCancel() {
      if (editingMessageId) action.cancelEdit();
      if (isPanelOpen) action.removeSuggestion();
    },
  };
}
