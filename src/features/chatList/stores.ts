/*
 * Holds two independent zustand stores for the chat list, one for an unread flag and one for the
 * selected tabs. Each is wrapped in typedPersist under its own storage key, so changing a key or a
 * field's name affects what was stored before.
 */
import { create } from "zustand";
import {
  CONTENT_CATEGORY,
  type ContentCategory,
  STORY_CONTENT_CATEGORY,
  type StoryContentCategory,
} from "@/lib/contentCategory";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type NotificationState = {
  hasUnreadNotification: boolean;
  setHasUnreadNotification: (hasUnreadNotification: boolean) => void;
};

/** Controls the red dot on the character tab. */
export const useCharacterChatNotificationStore = create<NotificationState>()(
  typedPersist(
    (set) => ({
      hasUnreadNotification: false,
      setHasUnreadNotification: (hasUnreadNotification) => set({ hasUnreadNotification }),
    }),
    { name: STORAGE_KEY.CHARACTER_UNREAD_NOTIFICATION },
  ),
);

type ChatRoomListState = {
  selectedChatRoomListTab: ContentCategory;
  selectedStoryContentCategory: StoryContentCategory;
  /**
   * Reads the tab at the moment of the call, without subscribing a component to later changes.
   */
  getChatRoomListTab: () => ContentCategory;
  setChatRoomListTab: (category: ContentCategory) => void;
  setStoryContentCategory: (category: StoryContentCategory) => void;
};

/** Selected tabs of the chat list screen. */
export const useChatRoomListStore = create<ChatRoomListState>()(
  typedPersist(
    (set, get) => ({
      selectedChatRoomListTab: CONTENT_CATEGORY.STORY,
      selectedStoryContentCategory: STORY_CONTENT_CATEGORY.EPISODE,
      getChatRoomListTab: () => get().selectedChatRoomListTab,
      // set merges shallowly, so the story category stays as it was when the tab changes.
      setChatRoomListTab: (selectedChatRoomListTab) => set({ selectedChatRoomListTab }),
      // Likewise leaves the selected tab alone.
      setStoryContentCategory: (selectedStoryContentCategory) => set({ selectedStoryContentCategory }),
    }),
    { name: STORAGE_KEY.EPISODE_CHAT_ROOM_LIST },
  ),
);
