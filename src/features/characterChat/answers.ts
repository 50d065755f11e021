/*
 * Adapts the shared answer logic to character chats: it supplies the message list, the placeholder
 * and what happens when an answer begins, opens, ends or fails. The analytics start at the
 * beginning and are closed by the end or failure, so the order of these callbacks matters. Both
 * endings also refresh the balances. The result adds handleChatError, which the socket provider
 * uses for refused connections too.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useToast } from "@/components/common/popups/useToast";
import { useAnswers } from "@/features/chat/answers";
import { characterChatDraftKey } from "@/features/chat/drafts";
import { ChatMessageListSortOrder, type ChatModel, type SocketAck } from "@/features/chat/records";
import { useStreamingAnswerStore } from "@/features/chat/streamingAnswers";
import type { Character } from "@/features/content/records";
import { refreshBalances } from "@/features/wallet/balance";
import { uuid } from "@/lib/uuid";
import { useCharacterChatAnalytics } from "./answerEvents";
import type { AnswerKind } from "./contexts/CharacterChatSocketContext";
import { useCharacterChatMessageListActions } from "./messages";
import { characterChatInfiniteQuery, characterChatQueryKeys } from "./queries";
import type { CharacterChatMessage } from "./records";

/**
 * A placeholder takes its ids from the message type, so the list can hold it among real messages;
 * the role "streaming" tells it apart.
 */
type CreateStreamingMessageOptions = Pick<
  CharacterChatMessage,
  "chatId" | "parentMessageId" | "streamingId"
> & {
  content?: string;
};

/** The list's placeholder for a streaming answer. Without a parent it starts a turn. */
const createStreamingMessage = ({
  chatId,
  content = "",
  parentMessageId = uuid(),
  streamingId,
}: CreateStreamingMessageOptions): CharacterChatMessage => ({
  chatId,
  content,
  parentMessageId,
  streamingId,
  role: "streaming",
});

const UNKNOWN_KIND: AnswerKind = { message: "", isReroll: false };
const CONFLICT = 409;
const UNKNOWN_ERROR = "오류가 발생했어요";

type CharacterAnswersOptions = {
  chatId: string;
  character: Character;
  currentChatModel?: ChatModel;
  funnelId?: string;
  isNewlyCreatedChat: boolean;
};

/** Runs the room's answers and updates what they change. */
export function useCharacterAnswers({
  chatId,
  character,
  currentChatModel,
  funnelId,
  ...room
}: CharacterAnswersOptions) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const list = useCharacterChatMessageListActions(chatId);
  const analytics = useCharacterChatAnalytics({
    character,
    chatId,
    pebbitModel: currentChatModel?.pebbitModel,
    funnelId,
  });

  // A conflict is passed over without a toast. Other errors show their own message, or the general
  // text if it is empty.
  function handleChatError({ statusCode, message }: NonNullable<SocketAck["error"]>) {
    if (statusCode !== CONFLICT) toast({ title: message || UNKNOWN_ERROR });
  }

  const answers = useAnswers<AnswerKind, CharacterChatMessage>({
    roomId: chatId,
    draftKey: characterChatDraftKey(chatId),
    list,
    messages: characterChatInfiniteQuery.getCharacterChatMessageList({
      chatId,
      sortOrder: ChatMessageListSortOrder.DESC,
    }),
    unknownKind: UNKNOWN_KIND,
    // The answer's group id becomes the streamingId. With a previous turn's id the placeholder
    // joins that turn; without one it gets a fresh id and so starts a turn of its own.
    createPlaceholder: ({ generateGroupId, prevParentTurnId }) =>
      createStreamingMessage({ chatId, streamingId: generateGroupId, parentMessageId: prevParentTurnId }),

    onBegun(answer) {
      const { generateGroupId: streamingId, message, prevParentTurnId: parentMessageId } = answer;
      // The id shared with the placeholder is also the event's client id. An empty message counts
      // as auto play unless it is a reroll: "" alone gives true, "hi" or a reroll gives false.
      analytics.triggerStart({
        ...answer,
        chatId,
        clientId: streamingId,
        isAutoPlay: !message && !answer.isReroll,
      });
      if (message) return;
      // Without a sent message, only the placeholder shows the request.
      useStreamingAnswerStore.getState().setAnswer(chatId, { streamingId, text: "" });
      // Uses the streamingId that was just put in the store, so the placeholder in the list and
      // the empty text in the store belong to the same answer.
      list.prependMessage(createStreamingMessage({ chatId, streamingId, parentMessageId }));
    },
    onOpened: analytics.trackGenerateOpen,
    // The message is wrapped as a successful ack, because the tracker reads its model, id and
    // usage from data.
    onDone(message) {
      analytics.trackGenerateDone({ result: "success", data: message });
      void refreshBalances(queryClient);
      // Only a room created from this screen reloads its own record, and it does so after each
      // finished answer.
      if (room.isNewlyCreatedChat)
        void queryClient.invalidateQueries({
          queryKey: characterChatQueryKeys.getCharacterChat(chatId).queryKey,
        });
    },
    // Analytics and balances are handled for every failure, including a conflict, which only goes
    // without the toast.
    onFailed(error) {
      analytics.trackGenerateFail({ result: "fail", error });
      void refreshBalances(queryClient);
      handleChatError(error);
    },
  });
  return { ...answers, handleChatError };
}
