/*
 * A persisted switch for pictures in character chats, on by default. Although its storage key
 * speaks of hiding, the value kept under it is isImageVisible, so true means that pictures are
 * shown.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type ImageSettingsState = { isImageVisible: boolean; setIsImageVisible: (isVisible: boolean) => void };

/** Whether chats with characters show pictures. */
export const useCharacterChatImageSettingsStore = create<ImageSettingsState>()(
  typedPersist(
    (set) => ({
      isImageVisible: true,
      setIsImageVisible: (isImageVisible) => set({ isImageVisible }),
    }),
    { name: STORAGE_KEY.CHARACTER_CHAT_ROOM_HIDE_IMAGE },
  ),
);
