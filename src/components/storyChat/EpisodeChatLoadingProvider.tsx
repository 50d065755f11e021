import { createContext, type ReactNode, useState } from "react";
import { DimmedLoadingOverlay } from "@/components/chat/ChatLoading";
import { createContextHook } from "@/lib/createContextHook";

type EpisodeChatLoading = {
  isShowLoadingOverlay: boolean;
  setIsShowLoadingOverlay: (isShown: boolean) => void;
};

const EpisodeChatLoadingContext = createContext<EpisodeChatLoading | null>(null);

/** The switch of the cover that lies over the whole room while it can't be used. */
export const useEpisodeChatLoadingContext = createContextHook(
  EpisodeChatLoadingContext,
  "useEpisodeChatLoadingContext must be used within EpisodeChatLoadingProvider",
);

/** Covers the room from its opening on, until it can be used. */
export function EpisodeChatLoadingProvider({ children }: { children: ReactNode }) {
  const [isShowLoadingOverlay, setIsShowLoadingOverlay] = useState(true);
  return (
    <EpisodeChatLoadingContext value={{ isShowLoadingOverlay, setIsShowLoadingOverlay }}>
      {children}
      <DimmedLoadingOverlay isVisible={isShowLoadingOverlay} />
    </EpisodeChatLoadingContext>
  );
}
