/*
 * Joins the room's input, newest turn, suggestions, model choice and message actions, and hands
 * them to the children through five contexts. The socket and answers contexts must therefore lie
 * above it. User actions enter through the action context; sending and rerolling pass through
 * `runNewestFirst` before they reach `useCharacterChatActions`. The resulting changes come back
 * through the hooks and are split by how often they change, so that a key press concerns the input
 * context and not the message state.
 */
import type { LegendListRef } from "@legendapp/list/react-native";
import { type ReactNode, useRef, useState } from "react";
import { useStableActions } from "@/components/common/hooks/useStableActions";
import { characterChatInfiniteQuery } from "@/features/characterChat/characterChatInfiniteQuery";
import { useCharacterChatAnswers } from "@/features/characterChat/contexts/CharacterChatAnswersContext";
import {
  CharacterChatInputContext,
  type CharacterChatLogicAction,
  CharacterChatLogicActionContext,
  CharacterChatLogicStateContext,
  CharacterChatNewestTurnContext,
  CharacterChatSuggestionContext,
  type SendOptions,
} from "@/features/characterChat/contexts/CharacterChatLogicContext";
import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";
import { useCharacterChatMutations } from "@/features/characterChat/messages/useCharacterChatMutations";
import type { CharacterChatMessage } from "@/features/characterChat/records";
import { characterChatDraftKey } from "@/features/chat/drafts/draftKeys";
import { ChatMessageListSortOrder } from "@/features/chat/enums";
import { useEditedMessage } from "@/features/chatEngine/drafts/useEditedMessage";
import { useOrphanedEdit } from "@/features/chatEngine/drafts/useOrphanedEdit";
import { useRoomInput } from "@/features/chatEngine/drafts/useRoomInput";
import { useSaveEdit } from "@/features/chatEngine/drafts/useSaveEdit";
import { useNewestTurn } from "@/features/chatEngine/messages/useNewestTurn";
import { useSelectedVersionStore } from "@/features/chatEngine/messages/useSelectedVersionStore";
import { useNewestFirst } from "@/features/chatEngine/room/useNewestFirst";
import { useCharacterChatActions } from "./useCharacterChatActions";
import { useRoomModel } from "./useRoomModel";

const { DESC } = ChatMessageListSortOrder;
/**
 * A request as plain data, so that it can be handed to `useNewestFirst` and run from there.
 */
type Request = { kind: "send"; message?: string; options?: SendOptions } | { kind: "reroll" };

/**
 * Versions of one answer share their parent message, so the parent's id identifies the turn.
 */
const getTurnId = ({ parentMessageId }: CharacterChatMessage) => parentMessageId;

/** What the room's parts share: the input, the newest turn, and all that can be done with messages. */
export function CharacterChatLogicProvider({ children }: { children: ReactNode }) {
  const { chatId, currentChatModel } = useCharacterChatSocket();
  const { status } = useCharacterChatAnswers();
  // A lost connection counts as not streaming, just like "ready".
  const isStreaming = status === "loading" || status === "streaming";
  const [sortOrder, setSortOrder] = useState<ChatMessageListSortOrder>(DESC);
  const [deleteSelectedId, setDeleteSelectedId] = useState<string | null>(null);
  const { editingMessage, setEditingMessage, clearEditingState } = useEditedMessage(chatId);
  const roomInput = useRoomInput(characterChatDraftKey(chatId), editingMessage?._id);
  const listRef = useRef<LegendListRef>(null);

  // Always asks for the newest first, whatever `sortOrder` the list shows; otherwise an
  // oldest-first list would yield the wrong turn.
  const { versions, lastMessage, hasVersions } = useNewestTurn({
    query: characterChatInfiniteQuery.getCharacterChatMessageList({ chatId, sortOrder: DESC }),
    getTurnId,
  });
  // `patchMessage` and the state values are taken out by name because `mutations` is spread into
  // the public actions below.
  const { isDeletePending, isSuggestionLoading, suggestion, patchMessage, ...mutations } =
    useCharacterChatMutations({
      chatId,
      newestMessage: lastMessage,
    });
  const save = useSaveEdit({ chatId, editingMessage, setEditingMessage, patch: patchMessage });
  useOrphanedEdit({ editingMessage, clearEditingState, roomInput });
  // Suggestions answer one message: with the next one they are out of date.
  const { removeSuggestion } = mutations;
  const newestId = lastMessage?._id;
  // Remembers which message the suggestions belong to.
  const [answeredId, setAnsweredId] = useState(newestId);
  // Runs during render, so React renders again before the children show old suggestions. When the
  // id goes from "a" to "b", `answeredId` becomes "b" and the next pass skips this block; without
  // that update it would loop. Choosing another version changes the id too.
  if (answeredId !== newestId) {
    setAnsweredId(newestId);
    removeSuggestion();
  }

  const { isModelSelectBottomSheetVisible, keepShownModel, ...model } = useRoomModel({ isBusy: isStreaming });
  // The newest message lies at the list's end, despite the name. Before the list is mounted this
  // does nothing.
  const scrollToTop = () => void listRef.current?.scrollToEnd({ animated: true });
  const { sendMessage, rerollMessage } = useCharacterChatActions({
    roomInput,
    newestMessage: lastMessage,
    hasVersions,
    isStreaming,
    keepShownModel,
  });

  const { runNewestFirst, ...scheduled } = useNewestFirst({
    sortOrder,
    setSortOrder,
    run(wanted: Request) {
      if (wanted.kind === "send") sendMessage(wanted.message, wanted.options);
      else rerollMessage();
    },
  });

  const { inputRef } = roomInput;
  // The spreads fill in the actions that aren't written out here. Both refs are left out of the
  // type and added in the context value.
  const actions = useStableActions<Omit<CharacterChatLogicAction, "inputRef" | "listRef">>({
    ...mutations,
    ...model,
    readInput: roomInput.readText,
    setInputValue: roomInput.setInput,
    fillInput: (text) => roomInput.fill({ text, chip: null }),
    setSelection: roomInput.setSelection,
    scrollToTop,
    startEdit({ _id, role, content }) {
      const edited = { _id, chatId, role, content };
      setDeleteSelectedId(null);
      removeSuggestion();
      // Gets the message directly, because `editingMessage` keeps its old value until the next
      // render.
      roomInput.fillEdit(edited, { text: content, chip: null });
      setEditingMessage(edited);
      inputRef.current?.focus();
    },
    cancelEdit: clearEditingState,
    saveEdit(content) {
      // Unchanged text causes no request. `save` gets the message as an argument and isn't
      // awaited, so edit mode ends at once.
      if (editingMessage && content !== editingMessage.content) void save(editingMessage, content);
      clearEditingState();
    },
    setDeleteSelectedId,
    setSelectedMessageInGroup(message) {
      // With null, the shown message supplies the turn and no version id is passed on. A message
      // without a parent changes nothing.
      const turnId = (message ?? lastMessage)?.parentMessageId;
      if (turnId) useSelectedVersionStore.getState().selectVersion(turnId, message?._id);
    },
    setSortOrder,
    sendMessage: (message, options) => runNewestFirst({ kind: "send", message, options }),
    rerollMessage: () => runNewestFirst({ kind: "reroll" }),
    ...scheduled,
  });

  // "disconnected" is published as "error". `selectedMessageInGroup` is null while the newest
  // version shows: with versions c, b, a, showing b gives b, and showing c gives null.
  return (
    <CharacterChatLogicActionContext value={{ inputRef, listRef, ...actions }}>
      <CharacterChatLogicStateContext
        value={{
          streamStatus: status === "disconnected" ? "error" : status,
          isStreaming,
          sortOrder,
          editingMessageId: editingMessage?._id ?? null,
          deleteSelectedId,
          isDeletePending,
          chatModelId: currentChatModel?._id,
          isModelSelectBottomSheetVisible,
        }}
      >
        <CharacterChatNewestTurnContext
          value={{
            newestGroup: versions,
            selectedMessageInGroup: hasVersions && lastMessage !== versions[0] ? (lastMessage ?? null) : null,
            newestMessage: lastMessage,
          }}
        >
          <CharacterChatSuggestionContext value={{ suggestion, isSuggestionLoading }}>
            <CharacterChatInputContext
              value={{
                inputValue: roomInput.input,
                selection: roomInput.selection,
              }}
            >
              {children}
            </CharacterChatInputContext>
          </CharacterChatSuggestionContext>
        </CharacterChatNewestTurnContext>
      </CharacterChatLogicStateContext>
    </CharacterChatLogicActionContext>
  );
}
