/*
 * Keeps one flag for the overlay and shares it, with its setter, through a context, so components
 * inside decide when the room is uncovered. The overlay is rendered after the children and
 * therefore lies over them.
 */
import { createContext, type ReactNode, useState } from "react";
import { DimmedLoadingOverlay } from "@/components/chat/ChatLoading";
import { createContextHook } from "@/lib/createContextHook";

type EpisodeChatLoading = {
  isShowLoadingOverlay: boolean;
  setIsShowLoadingOverlay: (isShown: boolean) => void;
};

/**
 * Null stands for a missing provider, since the provider's own value is an object.
 */
const EpisodeChatLoadingContext = createContext<EpisodeChatLoading | null>(null);

/** State of the loading overlay that covers the whole room. */
export const useEpisodeChatLoadingContext = createContextHook(
  EpisodeChatLoadingContext,
  "useEpisodeChatLoadingContext must be used within EpisodeChatLoadingProvider",
);

/** Shows a loading overlay until the room is ready. */
export function EpisodeChatLoadingProvider({ children }: { children: ReactNode }) {
  // Starts as true, so the room is covered from the first render. The overlay stays until
  // something inside passes false to the setter.
  const [isShowLoadingOverlay, setIsShowLoadingOverlay] = useState(true);
  return (
    <EpisodeChatLoadingContext value={{ isShowLoadingOverlay, setIsShowLoadingOverlay }}>
      {children}
      <DimmedLoadingOverlay isVisible={isShowLoadingOverlay} />
    </EpisodeChatLoadingContext>
  );
}
