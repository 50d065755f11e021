/*
 * Keeps the room's loading flag and shares it with its setter through context, so that a
 * descendant decides when the overlay goes away.
 */
import { type ReactNode, useState } from "react";
import { DimmedLoadingOverlay } from "@/components/chat/DimmedLoadingOverlay";
import { CharacterChatLoadingContext } from "@/features/characterChat/contexts/CharacterChatLoadingContext";

/** Covers the room from its opening on, until it can be used. */
export function CharacterChatLoadingProvider({ children }: { children: ReactNode }) {
  // Starts true so that the very first render is already covered; the overlay is hidden only by a
  // setter call from below.
  const [isShowLoadingOverlay, setIsShowLoadingOverlay] = useState(true);
  return (
    <CharacterChatLoadingContext value={{ isShowLoadingOverlay, setIsShowLoadingOverlay }}>
      {children}
      <DimmedLoadingOverlay isVisible={isShowLoadingOverlay} />
    </CharacterChatLoadingContext>
  );
}
