import { create } from "zustand";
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
