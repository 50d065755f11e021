/*
 * Gathers what the room's input needs from the chat contexts and returns it as one object of state
 * and handlers. The text lives in the context, while a ref here remembers whether the marker
 * button was used since the last send. Handlers that request, send, save or delete share a
 * double-tap guard and give up while an answer streams. Cancelling and adding a marker run on each
 * press.
 */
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

/**
 * The first press runs at once and a further one inside this window is dropped: of presses at 0
 * and 300 ms only the first counts.
 */
const DOUBLE_TAP_MS = 500;
/** Time for the list to lay out the edited message. */
const EDIT_LAYOUT_MS = 250;
/**
 * Suggestions can be asked for only when the newest message has one of these roles. With no
 * message the role falls back to an empty string, which isn't in the list.
 */
const ASSISTANT_ROLES = ["assistant", "starting-set-assistant"];

/** Ignores the second press of a double tap, which would be charged too. */
const useSinglePress = (onPress: () => unknown) =>
  useDebouncedCallback(onPress, [], DOUBLE_TAP_MS, { leading: true, trailing: false });

/** State and actions of the room's input. */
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
  // A ref, since nothing on screen depends on it: it is set by the marker button, read by play and
  // cleared after the send.
  const hasMarker = useRef(false);
  // addMarker is taken out because it must be paired with the ref; the rest is spread into the
  // input's props as it comes.
  const { addMarker, ...caret } = useSituationMarker({
    inputRef,
    selection,
    setSelection,
    setText: setInputValue,
  });

  useBlurWithKeyboard(inputRef);

  // Loading counts as open, so the panel can be cancelled before the first suggestion has arrived.
  const isPanelOpen = suggestion !== null || isSuggestionLoading;

  return {
    isStreaming,
    /** The messages are loaded and no answer is streaming. */
    isReady: streamStatus === "ready",
    canGenerateSuggestion: ASSISTANT_ROLES.includes(newestMessage?.role ?? ""),
    showCancelButton: editingMessageId !== null || (isPanelOpen && !keyboardOpen),
    deleteState: { isPending: isDeletePending, selectedId: deleteSelectedId },
    editingId: editingMessageId,
    isEditPending,
    input: { ref: inputRef, value: inputValue, setValue: setInputValue, selection, ...caret },

    onPressSuggestion: useSinglePress(() => {
      // The suggestions take the keyboard's place.
      if (keyboardOpen) Keyboard.dismiss();
      // With suggestions present and the keyboard up, the press has only uncovered the panel, so
      // it must not close it or ask again. While streaming or loading, the keyboard is still
      // dismissed but no request goes out.
      if (isStreaming || isSuggestionLoading || (suggestion && keyboardOpen)) return;
      // A second press closes the panel. The test is for null, so an empty list also counts as
      // present and is removed instead of requested anew.
      if (suggestion) action.removeSuggestion();
      else action.getSuggestion();
    }),

    play: useSinglePress(() => {
      // Checked before the panel is removed, so a press during an answer changes nothing.
      if (isStreaming) return;
      action.removeSuggestion();
      // Text without content is sent as an empty string, the same message a pull at the list sends
      // to continue the chat. The input is emptied as well, so that leftover blanks don't stay in
      // it.
      const isEmpty = isEmptyMessage(inputValue);
      if (isEmpty) setInputValue("");
      action.sendMessage(isEmpty ? "" : inputValue, {
        actionType: "click",
        asteriskClicked: hasMarker.current,
        isRecommended: false,
      });
      // Reset after the send has read it, so that the next message starts without the mark.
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

    onPressConfirmEdit: useSinglePress(async () => {
      // A null id means that no edit is open.
      if (isStreaming || !editingMessageId) return;
      try {
        // Awaited, so that the scroll below happens only after a successful save. An edit of an
        // older message leaves the list where it is.
        await action.saveEdit(inputValue);
      } catch {
        // The error has been shown, and edit mode stays open.
        return;
      }
      // The list can't follow when message and input change their height together.
      if (editingMessageId === newestMessage?._id) setTimeout(action.scrollToTop, EDIT_LAYOUT_MS);
    }),

    onPressDelete: useSinglePress(async () => {
      // The id comes from the selection made in the message list; without one there is nothing to
      // delete.
      if (isStreaming || !deleteSelectedId) return;
      try {
        // The selection is cleared only after the deletion succeeds. On failure it stays, and the
        // reader can press again. The chosen version is dropped too, since it may be the message
        // that has just gone.
        await action.deleteMessage(deleteSelectedId);
        action.setDeleteSelectedId(null);
        action.setSelectedMessageInGroup(null);
      } catch {
        // The error has been shown.
      }
    }),

    onPressCancel() {
      // The two checks are independent: with an edit and a panel both open, one press ends both.
      if (editingMessageId) action.cancelEdit();
      if (isPanelOpen) action.removeSuggestion();
    },
  };
}
