import type { QueryClient } from "@tanstack/react-query";
import { AppState, type AppStateStatus } from "react-native";
import { getCharacterChatRoomList } from "@/features/characterChat/api";
import { characterChatInfiniteQuery } from "@/features/characterChat/queries";
import { useCharacterChatNotificationStore, useChatRoomListStore } from "@/features/chatList/stores";
import { CONTENT_CATEGORY } from "@/lib/contentCategory";
import { onPushData } from "@/platform/pushDelivery";
import { navigationRef } from "@/services/navigation/navigationRef";

/** Push payloads as parsed JSON. */
const RNPushNotification = {
  subscribe(onData: (payload: unknown) => void, onError?: (error: unknown) => void) {
    const remove = onPushData((text) => {
      let payload: unknown;
      try {
        payload = JSON.parse(text);
      } catch (error) {
        return onError?.(error);
      }
      onData(payload);
    });
    return { remove };
  },
};

const FIRST_PAGE = 20;
/** A key of its own: the list on screen caches its pages in another shape. */
const UNREAD_KEY = ["@characterPush", "unread"];

let lastAppState: AppStateStatus = AppState.currentState;
AppState.addEventListener("change", (state) => {
  // Runs after the listeners below, which compare both states.
  queueMicrotask(() => {
    lastAppState = state;
  });
});

const isCharacterChatNotification = (payload: unknown) =>
  (payload as { tavio_data?: { type?: string } } | null)?.tavio_data?.type === "contactCharacter";

const isListOnScreen = () =>
  navigationRef.isReady() &&
  navigationRef.getCurrentRoute()?.name === "ChatRoomListScreen" &&
  useChatRoomListStore.getState().selectedChatRoomListTab === CONTENT_CATEGORY.CHARACTER;

const invalidateCharacterChatList = (queryClient: QueryClient) =>
  queryClient.invalidateQueries({
    queryKey: characterChatInfiniteQuery.getCharacterChatRoomList({}).queryKey,
  });

const setRedDotState = (hasUnread: boolean) =>
  useCharacterChatNotificationStore.getState().setHasUnreadNotification(hasUnread);

const refreshRedDotFromServer = async (queryClient: QueryClient): Promise<boolean> => {
  const { characterChats } = await queryClient.fetchQuery({
    queryKey: UNREAD_KEY,
    queryFn: () => getCharacterChatRoomList({ limit: FIRST_PAGE }),
    staleTime: 0,
  });
  return characterChats.some(({ unreadMessageCount = 0 }) => unreadMessageCount > 0);
};

/** Shows the red dot on the chat tab when a character has sent a message. */
export const CharacterPushNotification = {
  start(queryClient: QueryClient): () => void {
    let isStopped = false;
    /** Counts pushes, to ignore a response that is older than the last one. */
    let pushes = 0;

    async function initRedDotState() {
      if (isListOnScreen()) return void invalidateCharacterChatList(queryClient);
      const before = pushes;
      try {
        const hasUnread = await refreshRedDotFromServer(queryClient);
        if (!isStopped && pushes === before && !isListOnScreen()) setRedDotState(hasUnread);
      } catch {
        // Offline: leave the dot as it is.
      }
    }

    void initRedDotState();
    const subscription = RNPushNotification.subscribe((payload) => {
      if (!isCharacterChatNotification(payload)) return;
      pushes += 1;
      if (isListOnScreen()) void invalidateCharacterChatList(queryClient);
      else setRedDotState(true);
    });
    const states = AppState.addEventListener("change", (state) => {
      if (lastAppState === "background" && state === "active") void initRedDotState();
    });
    return () => {
      isStopped = true;
      states.remove();
      subscription.remove();
    };
  },
};
