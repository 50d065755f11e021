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
  /** Some character has written what the reader hasn't seen. */
  hasUnreadNotification: boolean;
  setHasUnreadNotification: (hasUnreadNotification: boolean) => void;
};

/** The red dot of character chats. */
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
  getChatRoomListTab: () => ContentCategory;
  setChatRoomListTab: (category: ContentCategory) => void;
  setStoryContentCategory: (category: StoryContentCategory) => void;
};

/** What the chat tab shows. */
export const useChatRoomListStore = create<ChatRoomListState>()(
  typedPersist(
    (set, get) => ({
      selectedChatRoomListTab: CONTENT_CATEGORY.STORY,
      selectedStoryContentCategory: STORY_CONTENT_CATEGORY.EPISODE,
      getChatRoomListTab: () => get().selectedChatRoomListTab,
      setChatRoomListTab: (selectedChatRoomListTab) => set({ selectedChatRoomListTab }),
      setStoryContentCategory: (selectedStoryContentCategory) => set({ selectedStoryContentCategory }),
    }),
    { name: STORAGE_KEY.EPISODE_CHAT_ROOM_LIST },
  ),
);
