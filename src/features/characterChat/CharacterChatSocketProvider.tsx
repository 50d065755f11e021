/*
 * Finds or creates the chat room, opens its socket and offers the room and its answers through two
 * contexts. A route without a chat id first posts a new room, whose record goes into the query
 * cache and whose id goes into the route. Once the record is there, ConnectedCharacterChat mounts
 * and wires two hooks together: the answers hook supplies the socket's handlers, and the socket
 * supplies the request function that asking needs. Children render only after the room is loaded,
 * so they can rely on chat.
 */
import { CommonActions } from "@react-navigation/native";
import { useMutation, useQuery, useQueryClient } from "@tanstack/react-query";
import { type ReactNode, useEffect, useEffectEvent, useRef } from "react";
import { LoadingOverlayView } from "@/components/common/popups/LoadingOverlayView";
import { useToast } from "@/components/common/popups/useToast";
import { useChatConnection } from "@/features/chat/connection";
import { characterChatDraftKey, restoreGuestDraft } from "@/features/chat/drafts";
import { getCurrentChatModel, useGetChatModelV3 } from "@/features/chat/models";
import { ModelServiceType } from "@/features/chat/records";
import { useResetRoomState } from "@/features/chat/rooms";
import { invalidateCharacterCollectedImagesNewStatus } from "@/features/collectedImages/queries";
import { homeQueryKeys } from "@/features/content/homeQueries";
import type { Character } from "@/features/content/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { throwWithoutData } from "@/services/query/errorOptions";
import { useCharacterAnswers } from "./answers";
import { postCharacterChat } from "./api";
import {
  CharacterChatAnswersContext,
  CharacterChatSocketContext,
  type CharacterChatSocketState,
} from "./contexts/CharacterChatSocketContext";
import { useCharacterChatMessageListActions } from "./messages";
import { characterChatQueryKeys, invalidateCharacterChatListQueries } from "./queries";
import type { CharacterChat } from "./records";
import { useCheckCharacterChatContactMessage } from "./roomMutations";

/**
 * How long the overlay stays after the request has settled, in milliseconds.
 */
const LOADING_OVERLAY_MS = 100;

type Options = { chatId?: string; character: Character; chatProfileId?: string };

/** Creates a room if the route has none, and returns its id. */
function useCreateCharacterChat({ chatId, character, chatProfileId }: Options) {
  const queryClient = useQueryClient();
  const navigation = useRootNavigation();
  const toast = useToast();
  // Effects can run more than once for one screen, for example in React's strict mode, and a
  // second run would create a second room. The flag isn't reset on failure, so this screen asks
  // only once.
  const hasRequested = useRef(false);
  const { data, mutate } = useMutation({
    mutationFn: postCharacterChat,
    // Runs before the callbacks given to mutate, so the cache already holds the room when the
    // route receives its id.
    onSuccess(chat, { characterId }) {
      queryClient.setQueryData(characterChatQueryKeys.getCharacterChat(chat._id).queryKey, chat);
      // The character's page links to this room.
      const { queryKey } = characterChatQueryKeys.getCharacterChatByCharacterId(characterId);
      queryClient.setQueryData(queryKey, chat);
    },
    onError: () => toast({ title: "채팅방 생성에 실패했어요" }),
    // Belongs to the mutation itself, so the overlay is hidden on success and failure, even if the
    // screen has unmounted by then.
    onSettled: () => setTimeout(LoadingOverlayView.hide, LOADING_OVERLAY_MS),
  });

  // An effect event sees the latest character and profile without making them dependencies, so a
  // change in either doesn't rerun the effect.
  const create = useEffectEvent(() => {
    if (hasRequested.current) return;
    hasRequested.current = true;
    void LoadingOverlayView.show({});
    const { _id: characterId, name: title } = character;
    // These callbacks don't run after the screen has unmounted.
    mutate(
      { characterId, chatProfileId, title },
      {
        // The guest's draft moves to the new room's key first; then the route gets the id, after
        // which the effect finds a chatId and creates nothing.
        onSuccess({ _id }) {
          restoreGuestDraft({
            screen: "CharacterChatScreen",
            characterId,
            draftKey: characterChatDraftKey(_id),
          });
          navigation.dispatch(CommonActions.setParams({ chatId: _id }));
        },
        // Without a room there is nothing to show here, so the user leaves; replace covers a
        // screen that has none beneath it.
        onError() {
          if (navigation.canGoBack()) navigation.goBack();
          else navigation.replace("CharacterInfoScreen", { characterId });
        },
      },
    );
  });
  useEffect(() => {
    if (!chatId) create();
  }, [chatId]);

  // Undefined until the room is created, and for a route that had an id from the start.
  return data?._id;
}

type ConnectedCharacterChatProps = Pick<
  CharacterChatSocketState,
  "availableModels" | "character" | "chat" | "funnelId" | "isNewlyCreatedChat"
> & { children: ReactNode };

/** Connects the room and provides its answers. */
function ConnectedCharacterChat({ children, ...room }: ConnectedCharacterChatProps) {
  const queryClient = useQueryClient();
  const { availableModels, character, chat } = room;
  const chatId = chat._id;
  const currentChatModel = getCurrentChatModel(availableModels, chat);
  const { handlers, ask, status, onEntered, onLost, handleChatError } = useCharacterAnswers({
    ...room,
    chatId,
    currentChatModel,
  });
  const checkContactMessage = useCheckCharacterChatContactMessage({ chatId });
  // Leaving the room refreshes the chat lists and the home page, so that they reload what the chat
  // has changed.
  useResetRoomState({
    roomId: chatId,
    list: useCharacterChatMessageListActions(chatId),
    onLeft() {
      void invalidateCharacterChatListQueries(queryClient);
      void queryClient.invalidateQueries({ queryKey: homeQueryKeys.getHomePage._def });
    },
  });

  // The answers' handlers come first and imageCollected is added to them. Entering the room
  // triggers two things, the contact message check and the answers' own onEntered.
  const { request, reconnect, hasGivenUp } = useChatConnection({
    namespace: "/v1/character/chats",
    roomField: "chatId",
    roomId: chatId,
    isCharacterChat: true,
    handlers: {
      ...handlers,
      imageCollected({ result }) {
        if (result === "success")
          void invalidateCharacterCollectedImagesNewStatus(queryClient, character._id);
      },
    },
    onEntered() {
      checkContactMessage();
      void onEntered();
    },
    onLost,
    onRefused: handleChatError,
  });

  // Any answer status except disconnected counts as connected. A connection that has given up
  // overrides this and shows as an error, which consumers can answer with reconnect.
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
          // Renames the turn's id for the answers hook and builds the socket payload. Only a send
          // carries the message: a send of "hi" after m1 gives { prevMessageId: "m1", message:
          // "hi" }, and other events only the id.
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

type CharacterChatSocketProviderProps = {
  character: Character;
  /** Undefined: creates a room. */
  chatId?: string;
  chatProfileId?: string;
  funnelId?: string;
  /** Called with the room after each change. */
  onChatChanged?: (chat: CharacterChat) => void;
  children: ReactNode;
};

/** Loads or creates the room before it renders its children. */
export function CharacterChatSocketProvider({
  onChatChanged,
  chatProfileId,
  ...props
}: CharacterChatSocketProviderProps) {
  const { character, chatId } = props;
  const createdId = useCreateCharacterChat({ chatId, character, chatProfileId });
  // The created id bridges the time until the route has its own. The empty string means there is
  // no room yet and keeps the query disabled.
  const roomId = chatId ?? createdId ?? "";
  const { data: chat } = useQuery({
    ...characterChatQueryKeys.getCharacterChat(roomId),
    enabled: roomId !== "",
    throwOnError: throwWithoutData,
  });
  const { models } = useGetChatModelV3(ModelServiceType.CHARACTER);

  // A new onChatChanged function also reruns this, so callers should pass a stable one to be
  // called only for changes of the room.
  useEffect(() => {
    if (chat) onChatChanged?.(chat);
  }, [chat, onChatChanged]);

  if (!chat) return null;
  // isNewlyCreatedChat stays true after the route has received the id, because the mutation keeps
  // its data; for a room opened by its id it is false.
  return (
    <ConnectedCharacterChat
      {...props}
      chat={chat}
      isNewlyCreatedChat={createdId === chat._id}
      availableModels={models}
    />
  );
}
