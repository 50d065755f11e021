import { type ReactNode, useState } from "react";
import { DimmedLoadingOverlay } from "@/components/chat/ChatLoading";
import { EpisodeChatLoadingContext } from "./EpisodeChatLoadingContext";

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
