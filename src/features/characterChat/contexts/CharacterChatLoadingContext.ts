import { createContext } from "react";
import { createContextHook } from "@/lib/createContextHook";

type CharacterChatLoading = {
  isShowLoadingOverlay: boolean;
  setIsShowLoadingOverlay: (isShown: boolean) => void;
};

export const CharacterChatLoadingContext = createContext<CharacterChatLoading | null>(null);

/** The switch of the cover that lies over the whole room while it can't be used. */
export const useCharacterChatLoadingContext = createContextHook(
  CharacterChatLoadingContext,
  "useCharacterChatLoadingContext must be used within CharacterChatLoadingProvider",
);
