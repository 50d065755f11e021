import { useQueryClient } from "@tanstack/react-query";
import type { ReactNode } from "react";
import { characterChatQueryKeys } from "@/features/characterChat/characterChatQueryKeys";
import { CharacterChatAnswersContext } from "@/features/characterChat/contexts/CharacterChatAnswersContext";
import {
  CharacterChatSocketContext,
  type CharacterChatSocketState,
} from "@/features/characterChat/contexts/CharacterChatSocketContext";
import { invalidateCharacterChatListQueries } from "@/features/characterChat/invalidateCharacterChatListQueries";
import { useCharacterChatMessageListActions } from "@/features/characterChat/messages/useCharacterChatMessageListActions";
import type { CharacterChatMessage } from "@/features/characterChat/records";
import { useCheckCharacterChatContactMessage } from "@/features/characterChat/useCheckCharacterChatContactMessage";
import { getCurrentChatModel } from "@/features/chat/models/getCurrentChatModel";
import { useAnswerPrice } from "@/features/chat/models/useAnswerPrice";
import { useChosenChatModelId } from "@/features/chat/models/useChosenChatModelId";
import type { SocketAck } from "@/features/chat/records";
import { createRoomNews } from "@/features/chatEngine/connection/createRoomNews";
import { useChatConnection } from "@/features/chatEngine/connection/useChatConnection";
import { sendAsChosen } from "@/features/chatEngine/room/sendAsChosen";
import { useFreshRoom } from "@/features/chatEngine/room/useFreshRoom";
import { invalidateCharacterCollectedImagesNewStatus } from "@/features/collectedImages/invalidateCharacterCollectedImagesNewStatus";
import { homeQueryKeys } from "@/features/content/homeQueryKeys";
import { useCharacterAnswers } from "./useCharacterAnswers";

type Props = Pick<
  CharacterChatSocketState,
  "availableModels" | "character" | "chat" | "funnelId" | "isGone" | "isNewlyCreatedChat"
> & { children: ReactNode };

/** Holds the room's live connection, and turns its events into messages. */
export function ConnectedCharacterChat({ children, ...room }: Props) {
  const queryClient = useQueryClient();
  const { availableModels, character, chat } = room;
  const chatId = chat._id;
  const chatModelId = useChosenChatModelId(chatId) ?? chat.chatModelId;
  const currentChatModel = getCurrentChatModel(availableModels, { ...chat, chatModelId });
  const answerPrice = useAnswerPrice(currentChatModel, chat);
  const { handlers, ask, status, isAskedFor, whenUpToDate, onEntered, onLost } = useCharacterAnswers({
    ...room,
    chatId,
    currentChatModel,
  });
  const checkContactMessage = useCheckCharacterChatContactMessage({ chatId });
  const list = useCharacterChatMessageListActions(chatId);
  useFreshRoom({
    roomId: chatId,
    isGone: room.isGone,
    list,
    onLeft() {
      void invalidateCharacterChatListQueries(queryClient);
      void queryClient.invalidateQueries({ queryKey: homeQueryKeys.getHomePage._def });
    },
  });
  const reloadRoom = () =>
    void queryClient.invalidateQueries({
      queryKey: characterChatQueryKeys.getCharacterChat(chatId).queryKey,
    });

  const { request, reconnect, hasGivenUp } = useChatConnection({
    namespace: "/v1/character/chats",
    roomField: "chatId",
    roomId: room.isGone ? undefined : chatId,
    hasExit: true,
    handlers: {
      ...handlers,
      ...createRoomNews({ list, reloadRoom }),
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
    onEntered(entered) {
      checkContactMessage();
      onEntered(entered);
    },
    onLost,
    onNotFound: reloadRoom,
  });

  const send = sendAsChosen({ roomId: chatId, shownPrice: answerPrice.most, request });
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
          isAskedFor,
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
