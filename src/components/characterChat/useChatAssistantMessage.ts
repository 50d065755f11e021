/*
 * Works out which version of an answer is shown, which of its controls appear and what they do. A
 * group holds the versions of one answer; only the newest group follows the chosen version, older
 * ones show their first entry. The flags derive from the chat's state, the streaming phase and the
 * pictures of the shown message. Choosing a version writes to the context, and the new choice
 * comes back as newestMessage.
 */
import { useDebouncedCallback } from "@/components/common/hooks/callbacks";
import { focusForKeyboardUser } from "@/components/common/layers/focus";
import {
  useCharacterChatLogic,
  useCharacterChatLogicAction,
  useCharacterChatNewestTurn,
} from "@/features/characterChat/contexts/CharacterChatLogicContext";
import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";
import type { CharacterChatMessage } from "@/features/characterChat/records";
import { useStreamingPhase } from "@/features/chat/streamingAnswers";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import type { ChatMessageProps } from "./ChatUserMessage";
import { useMessageEvents } from "./MessageMenu";

/**
 * At four versions the regenerate button is still offered, at five it is gone.
 */
const MAX_VERSIONS = 5;
const DOUBLE_TAP_MS = 500;
/**
 * Keeps the hook working for an empty group. It has no _id, so deleting and editing do nothing
 * with it.
 */
const EMPTY_MESSAGE: CharacterChatMessage = { chatId: "", role: "assistant", content: "" };

/** Compares ids, since the cache may hand out copies. */
const isSameMessage = (a?: CharacterChatMessage, b?: CharacterChatMessage) =>
  a !== undefined && (a._id ?? a.streamingId) === (b?._id ?? b?.streamingId);

/** State and actions of an answer, without the text while it streams. */
export function useChatAssistantMessage({ group, hideImage, blocked }: ChatMessageProps) {
  const navigation = useRootNavigation();
  const { character } = useCharacterChatSocket();
  const { isStreaming, streamStatus, editingMessageId, deleteSelectedId } = useCharacterChatLogic();
  const { newestGroup, newestMessage } = useCharacterChatNewestTurn();
  const action = useCharacterChatLogicAction();

  const isFirstGroup = isSameMessage(newestGroup[0], group[0]);
  // If newestMessage is group[2], the index is 2. While an answer streams, the first entry is
  // shown whatever was chosen before.
  const shownIndex =
    isFirstGroup && !isStreaming ? group.findIndex(({ _id }) => _id === newestMessage?._id) : 0;
  // findIndex gives -1 when the chosen message isn't in this group, for instance before anything
  // is loaded; that becomes 0.
  const selectedIndex = Math.max(0, shownIndex);
  const message = group[selectedIndex] ?? EMPTY_MESSAGE;
  const { logEdit, logProfile } = useMessageEvents(message);
  // Undefined means that no stream is known for this message, which isNewestComplete below relies
  // on.
  const phase = useStreamingPhase(message.streamingId);

  const isActive = character.status === "active";
  const isEditingOrDeleting = editingMessageId !== null || deleteSelectedId !== null;
  // One edit or deletion anywhere in the room disables the actions of all answers, as both ids
  // belong to the room and not to this message.
  const disableActions = blocked || !isActive || isStreaming || isEditingOrDeleting;
  /** Only the newest answer has buttons, once it is complete. */
  const isNewestComplete = isFirstGroup && !blocked && phase === undefined && message.role !== "streaming";
  // Leaves out streaming messages and openings, which have roles of their own.
  const isAnswer = message.role === "assistant";
  // A picture pins the answer: regenerating and switching versions are no longer offered, and the
  // picture button is disabled.
  const hasGeneratedSituationImage = isAnswer && Boolean(message.situationImages?.length);
  const canShowPictures = !hideImage && isActive;

  const selectVersion = (index: number) => {
    // An index outside the group gives undefined and is ignored, so the ends need no check in
    // onLeft and onRight.
    const version = group[index];
    if (version) action.setSelectedMessageInGroup(version);
  };

  return {
    message,
    character,
    selectedIndex,
    groupLength: group.length,
    disableActions,
    /** Nothing has been written yet. */
    showLoading: message.role === "streaming" && phase !== "writing" && !message.content,
    hasShortcuts: isNewestComplete && isActive,
    showRegenerateButton: isAnswer && group.length < MAX_VERSIONS && !hasGeneratedSituationImage,
    // Opening messages don't show images.
    showSituationImageButton: isAnswer && canShowPictures,
    situationImageButtonDisabled: hasGeneratedSituationImage,
    showSituationImageView: canShowPictures && hasGeneratedSituationImage,
    hasNavigator: isNewestComplete && group.length > 1 && !hasGeneratedSituationImage,
    /** Hidden buttons keep their space, so that texts don't move. */
    areButtonsHidden: isEditingOrDeleting || streamStatus !== "ready",
    isLoading: isStreaming,
    // Left moves towards higher indexes. In a group of three at index 0 it selects 1, then 2, and
    // then does nothing.
    onLeft: () => selectVersion(selectedIndex + 1),
    onRight: () => selectVersion(selectedIndex - 1),
    onPressDelete() {
      // Only marks the message; the deletion itself is run from the room's input.
      if (message._id) action.setDeleteSelectedId(message._id);
    },
    onPressEdit() {
      const { _id, content } = message;
      // A message without an _id can't be edited, and the edit isn't logged either.
      if (!_id) return;
      action.startEdit({ _id, content });
      logEdit();
    },
    // Ignores the second press of a double tap, which would be charged too.
    onPressReroll: useDebouncedCallback(
      () => {
        // Comes before the reroll, because the buttons are hidden once the stream status is no
        // longer ready.
        focusForKeyboardUser(action.inputRef);
        action.rerollMessage();
      },
      [],
      DOUBLE_TAP_MS,
      { leading: true, trailing: false },
    ),
    onPressProfileImage() {
      logProfile();
      navigation.navigate("CharacterInfoScreen", { characterId: character._id, funnelId: "" });
    },
  };
}

/**
 * Derived from the hook, so components that take its result follow each change of the returned
 * object.
 */
export type AssistantMessage = ReturnType<typeof useChatAssistantMessage>;
