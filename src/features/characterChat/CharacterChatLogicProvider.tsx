/*
 * Joins the room's input, message list, mutations and sending into one set of actions and several
 * contexts for the chat screen. The newest turn is read from the message query and feeds the
 * mutations, the sending and the suggestion, so they agree on which message is the last. Send and
 * reroll requests don't run directly: they pass through useNewestFirst, which calls back into run
 * with the request. The provider must sit inside the socket and answers contexts, whose room and
 * answer status it reads.
 */
import type { LegendListRef } from "@legendapp/list/react-native";
import { type ReactNode, useRef, useState } from "react";
import { useStableActions } from "@/components/common/hooks/callbacks";
import { characterChatDraftKey } from "@/features/chat/drafts";
import { useNewestFirst, useNewestTurn, useSelectedVersionStore } from "@/features/chat/messageList";
import { ChatMessageListSortOrder } from "@/features/chat/records";
import { useRoomInput } from "@/features/chat/roomInput";
import {
  CharacterChatInputContext,
  type CharacterChatLogicAction,
  CharacterChatLogicActionContext,
  CharacterChatLogicStateContext,
  CharacterChatNewestTurnContext,
  CharacterChatSuggestionContext,
  type EditedMessage,
  type SendOptions,
} from "./contexts/CharacterChatLogicContext";
import { useCharacterChatAnswers, useCharacterChatSocket } from "./contexts/CharacterChatSocketContext";
import { useCharacterChatMutations } from "./messages";
import { characterChatInfiniteQuery } from "./queries";
import type { CharacterChatMessage } from "./records";
import { usePatchCharacterChat } from "./roomMutations";
import { useCharacterChatActions } from "./sending";

const { DESC } = ChatMessageListSortOrder;
/**
 * A request is kept as plain data so that run can carry it out later with its message and options.
 */
type Request = { kind: "send"; message?: string; options?: SendOptions } | { kind: "reroll" };

/**
 * Messages with the same parentMessageId are versions of one turn.
 */
const getTurnId = ({ parentMessageId }: CharacterChatMessage) => parentMessageId;

/** Provides the input, the newest turn and the actions of messages. */
export function CharacterChatLogicProvider({ children }: { children: ReactNode }) {
  const { chat, chatId, currentChatModel } = useCharacterChatSocket();
  const { status } = useCharacterChatAnswers();
  // Loading counts as streaming, so the model can't be chosen between the request and the first
  // text either.
  const isStreaming = status === "loading" || status === "streaming";
  const [sortOrder, setSortOrder] = useState<ChatMessageListSortOrder>(DESC);
  const [deleteSelectedId, setDeleteSelectedId] = useState<string | null>(null);
  const [editingMessage, setEditingMessage] = useState<EditedMessage | null>(null);
  const [isModelSelectBottomSheetVisible, setIsModelSelectBottomSheetVisible] = useState(false);
  // The second argument tells the input whether a message is being edited, as opposed to a new one
  // being written.
  const roomInput = useRoomInput(characterChatDraftKey(chatId), editingMessage !== null);
  const listRef = useRef<LegendListRef>(null);
  const { mutate: patchRoom } = usePatchCharacterChat();

  // Asks for the newest-first list whatever order the screen shows, since in the other order the
  // newest turn wouldn't come first.
  const { versions, lastMessage, hasVersions } = useNewestTurn({
    query: characterChatInfiniteQuery.getCharacterChatMessageList({ chatId, sortOrder: DESC }),
    getTurnId,
  });
  const { isDeletePending, isEditPending, isSuggestionLoading, suggestion, editMessage, ...mutations } =
    useCharacterChatMutations({ chatId, newestMessage: lastMessage });
  // Suggestions belong to one message.
  const { removeSuggestion } = mutations;
  const newestId = lastMessage?._id;
  const [answeredId, setAnsweredId] = useState(newestId);
  // Setting state during render makes React render again at once, before the children, so an old
  // suggestion is never shown beside a new message. The comparison ends the loop: after m1 gives
  // way to m2, the next render finds m2 on both sides.
  if (answeredId !== newestId) {
    setAnsweredId(newestId);
    removeSuggestion();
  }

  const { sendMessage, rerollMessage } = useCharacterChatActions({
    roomInput,
    newestMessage: lastMessage,
    hasVersions,
  });
  const { runNewestFirst, ...scheduled } = useNewestFirst({
    sortOrder,
    setSortOrder,
    run(request: Request) {
      if (request.kind === "send") sendMessage(request.message, request.options);
      else rerollMessage();
    },
  });

  const { inputRef } = roomInput;
  // The two refs are left out of the type because they are added at the context itself. The
  // mutations are spread first, so the actions below win if a name occurs twice.
  const actions = useStableActions<Omit<CharacterChatLogicAction, "inputRef" | "listRef">>({
    ...mutations,
    readInput: roomInput.readText,
    setInputValue: roomInput.setInput,
    fillInput: (text) => roomInput.fill({ text, chip: null }),
    setSelection: roomInput.setSelection,
    scrollToTop: () => void listRef.current?.scrollToEnd({ animated: true }),
    // Editing excludes a pending delete selection and a suggestion, so both are cleared before the
    // message's text fills the input.
    startEdit(message) {
      setDeleteSelectedId(null);
      removeSuggestion();
      roomInput.fillEdit({ text: message.content, chip: null });
      setEditingMessage(message);
      inputRef.current?.focus();
    },
    cancelEdit: () => setEditingMessage(null),
    // Unchanged text closes the editor without a request. If editMessage rejects, the last line
    // isn't reached and the editor stays open with the message.
    async saveEdit(content) {
      if (!editingMessage || isEditPending) return;
      if (content !== editingMessage.content) await editMessage(editingMessage._id, content);
      setEditingMessage(null);
    },
    setDeleteSelectedId,
    // Without a message, the newest message tells which turn is meant, and selectVersion gets no
    // version id. In an empty room there is no turn, so nothing happens.
    setSelectedMessageInGroup(message) {
      const turnId = (message ?? lastMessage)?.parentMessageId;
      if (turnId) useSelectedVersionStore.getState().selectVersion(turnId, message?._id);
    },
    setSortOrder,
    sendMessage: (message, options) => runNewestFirst({ kind: "send", message, options }),
    rerollMessage: () => runNewestFirst({ kind: "reroll" }),
    ...scheduled,
    setIsModelSelectBottomSheetVisible,
    // The result tells the caller whether the model sheet may open: false while an answer is
    // loading or streaming.
    onPressModelSelect: () => !isStreaming,
    onPressModel({ _id: chatModelId }) {
      setIsModelSelectBottomSheetVisible(false);
      // Compares with the id stored in the room, so choosing the current model again only closes
      // the sheet.
      if (chatModelId !== chat.chatModelId) patchRoom({ params: { chatId, chatModelId } });
    },
  });

  // Consumers see a lost connection as an error. selectedMessageInGroup is set only for an older
  // version: with versions [c, b] and b selected it is b, but with c selected it is null.
  return (
    <CharacterChatLogicActionContext value={{ inputRef, listRef, ...actions }}>
      <CharacterChatLogicStateContext
        value={{
          streamStatus: status === "disconnected" ? "error" : status,
          isStreaming,
          sortOrder,
          editingMessageId: editingMessage?._id ?? null,
          isEditPending,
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
              value={{ inputValue: roomInput.input, selection: roomInput.selection }}
            >
              {children}
            </CharacterChatInputContext>
          </CharacterChatSuggestionContext>
        </CharacterChatNewestTurnContext>
      </CharacterChatLogicStateContext>
    </CharacterChatLogicActionContext>
  );
}
