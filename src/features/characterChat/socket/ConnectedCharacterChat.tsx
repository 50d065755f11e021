import { useQueryClient } from "@tanstack/react-query";
import { type ReactNode, useEffect, useLayoutEffect } from "react";
import { characterChatQueryKeys } from "@/features/characterChat/characterChatQueryKeys";
import { CharacterChatAnswersContext } from "@/features/characterChat/contexts/CharacterChatAnswersContext";
import {
  CharacterChatSocketContext,
  type CharacterChatSocketState,
} from "@/features/characterChat/contexts/CharacterChatSocketContext";
import { invalidateCharacterChatListQueries } from "@/features/characterChat/invalidateCharacterChatListQueries";
import { useCharacterChatMessageListActions } from "@/features/characterChat/messages/useCharacterChatMessageListActions";
import type { CharacterChatMessage } from "@/features/characterChat/records";
import { reloadRecentCharacterChats } from "@/features/characterChat/reloadRecentCharacterChats";
import { useCheckCharacterChatContactMessage } from "@/features/characterChat/useCheckCharacterChatContactMessage";
import { chatModelChoice } from "@/features/chat/models/chatModelChoice";
import { getCurrentChatModel } from "@/features/chat/models/getCurrentChatModel";
import { useAnswerPrice } from "@/features/chat/models/useAnswerPrice";
import { useChosenChatModelId } from "@/features/chat/models/useChosenChatModelId";
import type { SocketAck } from "@/features/chat/records";
import { useStreamingAnswerStore } from "@/features/chatEngine/answers/useStreamingAnswerStore";
import { createRoomNews } from "@/features/chatEngine/connection/createRoomNews";
import { useChatConnection } from "@/features/chatEngine/connection/useChatConnection";
import { invalidateCharacterCollectedImagesNewStatus } from "@/features/collectedImages/invalidateCharacterCollectedImagesNewStatus";
import { useCharacterAnswers } from "./useCharacterAnswers";

/** The choice's own failure has been told already. */
const NOT_SENT: SocketAck = { result: "fail", error: { statusCode: 409, message: "" } };

type Props = Pick<
  CharacterChatSocketState,
  "availableModels" | "character" | "chat" | "funnelId" | "isNewlyCreatedChat"
> & { children: ReactNode };

/** What was left half-written when the room was closed goes; what came of it is told to the lists when it closes. */
function useFreshRoom(chatId: string) {
  const queryClient = useQueryClient();
  const { deletePlaceholders, forgetOlderPages } = useCharacterChatMessageListActions(chatId);
  useEffect(() => forgetOlderPages, [forgetOlderPages]);
  useLayoutEffect(() => {
    deletePlaceholders();
    return () => {
      useStreamingAnswerStore.getState().setAnswer(chatId, null);
      void invalidateCharacterChatListQueries(queryClient);
      void reloadRecentCharacterChats(queryClient, chatId);
    };
  }, [queryClient, deletePlaceholders, chatId]);
}

/** Holds the room's live connection, and turns its events into messages. */
export function ConnectedCharacterChat({ children, ...room }: Props) {
  const queryClient = useQueryClient();
  const { availableModels, character, chat } = room;
  const chatId = chat._id;
  const chatModelId = useChosenChatModelId(chatId) ?? chat.chatModelId;
  const currentChatModel = getCurrentChatModel(availableModels, { ...chat, chatModelId });
  const answerPrice = useAnswerPrice(currentChatModel, chat);
  const { handlers, ask, status, whenUpToDate, onEntered, onLost } = useCharacterAnswers({
    ...room,
    chatId,
    currentChatModel,
  });
  const checkContactMessage = useCheckCharacterChatContactMessage({ chatId });
  useFreshRoom(chatId);
  const list = useCharacterChatMessageListActions(chatId);
  const roomNews = createRoomNews({
    list,
    reloadRoom: () =>
      queryClient.invalidateQueries({ queryKey: characterChatQueryKeys.getCharacterChat(chatId).queryKey }),
  });

  const { request, reconnect, hasGivenUp } = useChatConnection({
    namespace: "/v1/character/chats",
    roomField: "chatId",
    roomId: chatId,
    hasExit: true,
    handlers: {
      ...handlers,
      ...roomNews,
      contactMessageCreated({ data }: SocketAck<CharacterChatMessage>) {
        if (!data) return;
        list.storeMessage(data);
        checkContactMessage();
      },
      imageCollected({ result }) {
        if (result === "success")
          void invalidateCharacterCollectedImagesNewStatus(queryClient, character._id);
      },
    },
    onEntered() {
      checkContactMessage();
      onEntered();
    },
    onLost,
  });

  /** Answers are written, and paid, by the mode that the reader chose last, at the price that stood there. */
  const send = async (event: string, payload: object) =>
    (await chatModelChoice.whenSaved(chatId))
      ? request(event, { ...payload, shownPrice: String(answerPrice.most) })
      : NOT_SENT;

  const isConnected = status !== "disconnected";
  return (
    <CharacterChatSocketContext
      value={{
        ...room,
        chatId,
        currentChatModel,
        answerPrice,
        status: hasGivenUp ? "error" : isConnected ? "connected" : "connecting",
        hasLostConnection: hasGivenUp,
        reconnect,
        async waitForReady(timeout) {
          if (!(await whenUpToDate(timeout)))
            throw new Error("[waitForReady] Timed out waiting for 'connected' status");
        },
      }}
    >
      <CharacterChatAnswersContext
        value={{
          status,
          ask: ({ parentMessageId: prevParentTurnId, prevMessageId, ...answer }) =>
            ask(
              {
                ...answer,
                prevParentTurnId,
                payload: { prevMessageId, ...(answer.event === "send" && { message: answer.kind.message }) },
              },
              send,
            ),
        }}
      >
        {children}
      </CharacterChatAnswersContext>
    </CharacterChatSocketContext>
  );
}
