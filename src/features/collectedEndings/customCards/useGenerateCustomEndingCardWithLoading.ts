/*
 * Joins ordering and status polling: the order's `requestId` starts the polling, and either end
 * calls `forget`, which clears the id and so stops it. A failed status request ends it too.
 */
import { useState } from "react";
import type { Epilogue } from "@/features/collectedEndings/records";
import { useCustomEndingCardStatusPolling } from "./useCustomEndingCardStatusPolling";
import { useGenerateCustomEndingCard } from "./useGenerateCustomEndingCard";

type Options = { focusedEpilogue?: Epilogue; storyId: string; onError?: (error: Error) => void };

/** Orders a card for the epilogue in focus, and knows for which one it is being made. */
export function useGenerateCustomEndingCardWithLoading({ focusedEpilogue, storyId, onError }: Options) {
  // Kept apart from the focus, which may move to another epilogue while the card is being made.
  const [orderedFor, setOrderedFor] = useState<string>();
  const { generate, isPending, requestId, forget } = useGenerateCustomEndingCard({
    enabled: focusedEpilogue !== undefined,
    storyId,
    epilogueId: focusedEpilogue?._id ?? "",
    onError,
  });
  const { isPolling } = useCustomEndingCardStatusPolling({
    epilogueId: orderedFor ?? "",
    requestId,
    onCompleted: forget,
    onFailed: forget,
  });
  return {
    generate() {
      setOrderedFor(focusedEpilogue?._id);
      generate();
    },
    generatingEpilogueId: isPolling ? orderedFor : undefined,
    isPending,
  };
}
