/*
 * Holds one flag that starts as true, and hands it to `typedPersist` under its own storage key.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type ImageSettingState = { isImageVisible: boolean; setIsImageVisible: (isVisible: boolean) => void };

/** Whether story chats show pictures. */
export const useEpisodeChatImageSettingStore = create<ImageSettingState>()(
  typedPersist(
    (set) => ({
      isImageVisible: true,
      // Takes the new value itself; it doesn't toggle.
      setIsImageVisible: (isImageVisible) => set({ isImageVisible }),
    }),
    { name: STORAGE_KEY.EPISODE_CHAT_IMAGE_VISIBILITY },
  ),
);
