/*
 * Joins the room's socket connection to the logic of its answers and offers both to the children
 * through two contexts. `useCharacterAnswers` supplies the event handlers that `useChatConnection`
 * is given, and the connection's `request` goes back into `ask` at each call. The socket context
 * carries the room and the state of the connection, the answers context the state of the current
 * answer.
 */
import { useQueryClient } from "@tanstack/react-query";
import type { ReactNode } from "react";
import { CharacterChatAnswersContext } from "@/features/characterChat/contexts/CharacterChatAnswersContext";
import {
  CharacterChatSocketContext,
  type CharacterChatSocketState,
} from "@/features/characterChat/contexts/CharacterChatSocketContext";
import { invalidateCharacterChatListQueries } from "@/features/characterChat/invalidateCharacterChatListQueries";
import { useCharacterChatMessageListActions } from "@/features/characterChat/messages/useCharacterChatMessageListActions";
import { useCheckCharacterChatContactMessage } from "@/features/characterChat/useCheckCharacterChatContactMessage";
import { useChatConnection } from "@/features/chat/connection";
import { getCurrentChatModel } from "@/features/chat/models";
import { useFreshRoom } from "@/features/chat/rooms";
import { invalidateCharacterCollectedImagesNewStatus } from "@/features/collectedImages/queries";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { useCharacterAnswers } from "./useCharacterAnswers";

type Props = Pick<
  CharacterChatSocketState,
  "availableModels" | "character" | "chat" | "funnelId" | "isNewlyCreatedChat"
> & { children: ReactNode };

/** The room's connection. */
export function ConnectedCharacterChat({ children, ...room }: Props) {
  const queryClient = useQueryClient();
  const { availableModels, character, chat } = room;
  const chatId = chat._id;
  const currentChatModel = getCurrentChatModel(availableModels, chat);
  // Must come before the connection, which takes these handlers. That is why `ask` receives
  // `request` as an argument and not as an option.
  const { handlers, ask, status, onEntered, onLost, explainRefusal } = useCharacterAnswers({
    ...room,
    chatId,
    currentChatModel,
  });
  const checkContactMessage = useCheckCharacterChatContactMessage({ chatId });
  useFreshRoom({
    roomId: chatId,
    list: useCharacterChatMessageListActions(chatId),
    onLeft() {
      void invalidateCharacterChatListQueries(queryClient);
      // `_def` is the common start of the home page's keys, so variants with different parameters
      // are matched too.
      void queryClient.invalidateQueries({ queryKey: homeQueryKeys.getHomePage._def });
    },
  });

  const { request, reconnect, hasGivenUp } = useChatConnection({
    namespace: "/v1/character/chats",
    roomField: "chatId",
    roomId: chatId,
    isCharacterChat: true,
    handlers: {
      ...handlers,
      // Added beside the answer handlers because it changes no message, only the "new" mark of
      // this character's collected images.
      imageCollected({ result }) {
        if (result === "success")
          void invalidateCharacterCollectedImagesNewStatus(queryClient, character._id);
      },
    },
    // On entering, the contact messages are marked as seen and the answer state is reconciled;
    // neither waits for the other.
    onEntered() {
      checkContactMessage();
      void onEntered();
    },
    onLost,
    onRefused: explainRefusal,
  });

  // The connection state is derived from the answer status: "loading", "streaming" and "ready" all
  // count as connected. With "disconnected" the context says "connecting" until the connection
  // gives up, then "error".
  const isConnected = status !== "disconnected";
  return (
    <CharacterChatSocketContext
      value={{
        ...room,
        chatId,
        currentChatModel,
        status: hasGivenUp ? "error" : isConnected ? "connected" : "connecting",
        hasLostConnection: hasGivenUp,
        reconnect,
      }}
    >
      <CharacterChatAnswersContext
        value={{
          status,
          // The parent id stays on the device, where it places the placeholder in its turn. The
          // payload holds `prevMessageId`, and the text only for "send": "Hi" after m1 gives {
          // prevMessageId: "m1", message: "Hi" }, while "autoPlay" gives { prevMessageId: "m1" }.
          ask: ({ parentMessageId: prevParentTurnId, prevMessageId, ...answer }) =>
            ask(
              {
                ...answer,
                prevParentTurnId,
                payload: { prevMessageId, ...(answer.event === "send" && { message: answer.kind.message }) },
              },
              request,
            ),
        }}
      >
        {children}
      </CharacterChatAnswersContext>
    </CharacterChatSocketContext>
  );
}
