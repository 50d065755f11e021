import { createContext } from "react";
import { createContextHook } from "@/lib/createContextHook";

type EpisodeChatLoading = {
  isShowLoadingOverlay: boolean;
  setIsShowLoadingOverlay: (isShown: boolean) => void;
};

export const EpisodeChatLoadingContext = createContext<EpisodeChatLoading | null>(null);

/** The switch of the cover that lies over the whole room while it can't be used. */
export const useEpisodeChatLoadingContext = createContextHook(
  EpisodeChatLoadingContext,
  "useEpisodeChatLoadingContext must be used within EpisodeChatLoadingProvider",
);
