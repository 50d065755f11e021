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

const MOST_VERSIONS = 5;
const DOUBLE_TAP_MS = 500;
const NOTHING: CharacterChatMessage = { chatId: "", role: "assistant", content: "" };

/** Two reads of one cached list may hold copies. */
const isSameMessage = (a?: CharacterChatMessage, b?: CharacterChatMessage) =>
  a !== undefined && (a._id ?? a.streamingId) === (b?._id ?? b?.streamingId);

/** All that a bubble of the character knows and can do. Its text while it is written is no part of it. */
export function useChatAssistantMessage({ group, hideImage, blocked }: ChatMessageProps) {
  const navigation = useRootNavigation();
  const { character } = useCharacterChatSocket();
  const { isStreaming, streamStatus, editingMessageId, deleteSelectedId } = useCharacterChatLogic();
  const { newestGroup, newestMessage } = useCharacterChatNewestTurn();
  const action = useCharacterChatLogicAction();

  const isFirstGroup = isSameMessage(newestGroup[0], group[0]);
  const picked = isFirstGroup && !isStreaming ? group.findIndex(({ _id }) => _id === newestMessage?._id) : 0;
  const selectedIndex = Math.max(0, picked);
  const message = group[selectedIndex] ?? NOTHING;
  const { logEdit, logProfile } = useMessageEvents(message);
  const phase = useStreamingPhase(message.streamingId);

  const isActive = character.status === "active";
  const isChoosing = editingMessageId !== null || deleteSelectedId !== null;
  const disableActions = blocked || !isActive || isStreaming || isChoosing;
  /** Buttons stand under the newest answer, once it is whole. */
  const isAtRest = isFirstGroup && !blocked && phase === undefined && message.role !== "streaming";
  const isAnswer = message.role === "assistant";
  const hasGeneratedSituationImage = isAnswer && Boolean(message.situationImages?.length);
  const canShowPictures = !hideImage && isActive;

  const pick = (index: number) => {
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
    hasShortcuts: isAtRest && isActive,
    showRegenerateButton: isAnswer && group.length < MOST_VERSIONS && !hasGeneratedSituationImage,
    // A picture of the opening would be paid and never seen.
    showSituationImageButton: isAnswer && canShowPictures,
    situationImageButtonDisabled: hasGeneratedSituationImage,
    showSituationImageView: canShowPictures && hasGeneratedSituationImage,
    hasNavigator: isAtRest && group.length > 1 && !hasGeneratedSituationImage,
    /** While something else goes on only their place is kept, or the texts would move. */
    areButtonsHidden: isChoosing || streamStatus !== "ready",
    isLoading: isStreaming,
    onLeft: () => pick(selectedIndex + 1),
    onRight: () => pick(selectedIndex - 1),
    onPressDelete() {
      if (message._id) action.setDeleteSelectedId(message._id);
    },
    onPressEdit() {
      const { _id, content } = message;
      if (!_id) return;
      action.startEdit({ _id, content });
      logEdit();
    },
    // The first press counts: another one would be paid, too.
    onPressReroll: useDebouncedCallback(
      () => {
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

export type AssistantMessage = ReturnType<typeof useChatAssistantMessage>;
