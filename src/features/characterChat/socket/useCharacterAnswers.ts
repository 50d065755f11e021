/*
 * Fits the general `useAnswers` to character chats: it names the draft, the message query and the
 * placeholder, and hangs analytics, balances and toasts on the stages of an answer. An answer
 * passes `onBegun` when requested, `onOpened` when the server starts it, and ends in either
 * `onDone` or `onFailed`. `explainRefusal` is returned as well, so that a refused connection is
 * explained in the same way as a failed answer.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useToast } from "@/components/common/popups/useToast";
import { useCharacterChatAnalytics } from "@/features/characterChat/analytics/useCharacterChatAnalytics";
import { characterChatInfiniteQuery } from "@/features/characterChat/characterChatInfiniteQuery";
import { characterChatQueryKeys } from "@/features/characterChat/characterChatQueryKeys";
import type { AnswerKind } from "@/features/characterChat/contexts/CharacterChatAnswersContext";
import { createStreamingMessage } from "@/features/characterChat/messages/createStreamingMessage";
import { useCharacterChatMessageListActions } from "@/features/characterChat/messages/useCharacterChatMessageListActions";
import type { CharacterChatMessage } from "@/features/characterChat/records";
import { useAnswers } from "@/features/chat/answers";
import { characterChatDraftKey } from "@/features/chat/drafts";
import { ChatMessageListSortOrder, type ChatModel, type SocketAck } from "@/features/chat/records";
import { useStreamingAnswerStore } from "@/features/chat/streamingAnswers";
import type { Character } from "@/features/content/records";
import { refreshBalances } from "@/features/wallet/balance";

/**
 * With an empty message and no reroll, an answer that was not requested here looks like an
 * autoplay.
 */
const UNKNOWN_KIND: AnswerKind = { message: "", isReroll: false };
/**
 * The HTTP status for a conflict; it is the one refusal that shows no toast.
 */
const CONFLICT = 409;
const UNKNOWN_ERROR = "오류가 발생했어요";

type Options = {
  chatId: string;
  character: Character;
  currentChatModel?: ChatModel;
  funnelId?: string;
  isNewlyCreatedChat: boolean;
};

/** The answers of the open room, and what they change. */
export function useCharacterAnswers({ chatId, character, currentChatModel, funnelId, ...room }: Options) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const list = useCharacterChatMessageListActions(chatId);
  const analytics = useCharacterChatAnalytics({
    character,
    chatId,
    pebbitModel: currentChatModel?.pebbitModel,
    funnelId,
  });

  function explainRefusal({ statusCode, message }: NonNullable<SocketAck["error"]>) {
    // `||` and not `??`, so that an empty message also falls back to the general text.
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
    // The group id serves as the streaming id, by which the stored message later finds and
    // replaces this placeholder. A reroll's parent id puts it into the existing turn.
    createPlaceholder: ({ generateGroupId, prevParentTurnId }) =>
      createStreamingMessage({ chatId, streamingId: generateGroupId, parentMessageId: prevParentTurnId }),

    // Runs before the request is sent, so the list reacts without waiting for the server.
    onBegun(answer) {
      const { generateGroupId: streamingId, message, prevParentTurnId: parentMessageId } = answer;
      // Empty text alone does not mean autoplay, since rerolls have none either: "" with
      // `isReroll` false gives true, "" with `isReroll` true gives false.
      analytics.triggerStart({
        ...answer,
        chatId,
        clientId: streamingId,
        isAutoPlay: !message && !answer.isReroll,
      });
      // With a text, the reader's own message has to enter the list first; the placeholder follows
      // when the server starts the answer.
      if (message) return;
      // Without a message of the reader, only the placeholder shows that something has begun.
      useStreamingAnswerStore.getState().setAnswer(chatId, { streamingId, text: "" });
      list.prependMessage(createStreamingMessage({ chatId, streamingId, parentMessageId }));
    },
    onOpened: analytics.trackGenerateOpen,
    // Balances are refreshed here and after a failure alike, so the shown amount follows the
    // server in both cases.
    onDone(message) {
      analytics.trackGenerateDone({ result: "success", data: message });
      void refreshBalances(queryClient);
      // A room made in this visit is refetched after each finished answer, as its cached record
      // dates from its creation.
      if (room.isNewlyCreatedChat)
        void queryClient.invalidateQueries({
          queryKey: characterChatQueryKeys.getCharacterChat(chatId).queryKey,
        });
    },
    onFailed(error) {
      analytics.trackGenerateFail({ result: "fail", error });
      void refreshBalances(queryClient);
      explainRefusal(error);
    },
  });
  return { ...answers, explainRefusal };
}
