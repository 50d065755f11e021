import { useQueryClient } from "@tanstack/react-query";
import { useToast } from "@/components/common/popups/useToast";
import { useCharacterChatAnalytics } from "@/features/characterChat/analytics/useCharacterChatAnalytics";
import { getCharacterChatMessageList } from "@/features/characterChat/api/getCharacterChatMessageList";
import { characterChatInfiniteQuery } from "@/features/characterChat/characterChatInfiniteQuery";
import { characterChatQueryKeys } from "@/features/characterChat/characterChatQueryKeys";
import type { AnswerKind } from "@/features/characterChat/contexts/CharacterChatAnswersContext";
import { createStreamingMessage } from "@/features/characterChat/messages/createStreamingMessage";
import { useCharacterChatMessageListActions } from "@/features/characterChat/messages/useCharacterChatMessageListActions";
import type { CharacterChatMessage } from "@/features/characterChat/records";
import { characterChatDraftKey } from "@/features/chat/drafts/draftKeys";
import { ChatMessageListSortOrder } from "@/features/chat/enums";
import { reloadPrices } from "@/features/chat/models/reloadPrices";
import type { ChatModel } from "@/features/chat/records";
import { useAnswers } from "@/features/chatEngine/answers/useAnswers";
import { useStreamingAnswerStore } from "@/features/chatEngine/answers/useStreamingAnswerStore";
import { usePendingText } from "@/features/chatEngine/drafts/usePendingText";
import { useSelectedVersionStore } from "@/features/chatEngine/messages/useSelectedVersionStore";
import { characterQueryKeys } from "@/features/content/characterQueryKeys";
import type { Character } from "@/features/content/records";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import { PRICE_HAS_CHANGED } from "@/lib/PRICE_HAS_CHANGED";

const NOT_ASKED_FOR: AnswerKind = { message: "", isReroll: false };

/** So many messages may have been written on another device until the reader comes back to this one. */
const NEWEST = 30;
const CONFLICT = 409;
const UNKNOWN_ERROR = "오류가 발생했어요";

type Options = {
  chatId: string;
  character: Character;
  currentChatModel?: ChatModel;
  funnelId?: string;
  isNewlyCreatedChat: boolean;
};

/** The answers of the open room, with all that follows from them. */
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
  const pendingText = usePendingText({
    draftKey: characterChatDraftKey(chatId),
    loadNewest: async () =>
      (await getCharacterChatMessageList({ chatId, limit: NEWEST })).messages as CharacterChatMessage[],
  });
  const reloadRoom = () =>
    queryClient.invalidateQueries({ queryKey: characterChatQueryKeys.getCharacterChat(chatId).queryKey });

  return useAnswers<AnswerKind, CharacterChatMessage>({
    roomId: chatId,
    list,
    pendingText,
    unknownKind: NOT_ASKED_FOR,
    messages: characterChatInfiniteQuery.getCharacterChatMessageList({
      chatId,
      sortOrder: ChatMessageListSortOrder.DESC,
    }),
    createPlaceholder: ({ generateGroupId, prevParentTurnId }) =>
      createStreamingMessage({ chatId, streamingId: generateGroupId, parentMessageId: prevParentTurnId }),

    onBegun(answer) {
      const { generateGroupId: streamingId, message, prevParentTurnId: parentMessageId } = answer;
      analytics.triggerStart({
        ...answer,
        chatId,
        clientId: streamingId,
        isAutoPlay: !message && !answer.isReroll,
      });
      if (message) return;
      // Nothing of the reader's own shows that something has begun.
      useStreamingAnswerStore.getState().setAnswer(chatId, { streamingId, text: "" });
      list.storeMessage(createStreamingMessage({ chatId, streamingId, parentMessageId }));
    },
    onOpened: analytics.trackGenerateOpen,
    onDone(message) {
      analytics.trackGenerateDone({ result: "success", data: message });
      void refreshBalances(queryClient);
      if (room.isNewlyCreatedChat) void reloadRoom();
    },
    onMissed: () => void refreshBalances(queryClient),
    onFailed(error, answer) {
      analytics.trackGenerateFail({ result: "fail", error });
      const { chosenVersionId, prevParentTurnId } = answer ?? {};
      if (chosenVersionId && prevParentTurnId)
        useSelectedVersionStore.getState().selectVersion(prevParentTurnId, chosenVersionId);
      if (error.statusCode !== CONFLICT || error.errorDetail === PRICE_HAS_CHANGED)
        toast({ title: error.message || UNKNOWN_ERROR });
      if (error.statusCode === 0) return;
      // The character, the chat mode or the balance may no longer be what they were.
      void reloadRoom();
      void refreshBalances(queryClient);
      reloadPrices(queryClient);
      void queryClient.invalidateQueries({
        queryKey: characterQueryKeys.getCharacter(character._id).queryKey,
      });
    },
  });
}
