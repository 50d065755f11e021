import { useQueryClient } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { useToast } from "@/components/common/popups/useToast";
import { collectedEndingsInfiniteQueries } from "@/features/collectedEndings/collectedEndingsInfiniteQueries";
import { collectedEndingsQueryKeys } from "@/features/collectedEndings/collectedEndingsQueryKeys";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import { useJobPolling } from "@/services/query/useJobPolling";

const WAIT_MS = 5000;

type Options = {
  epilogueId: string;
  /** The card that is being made, if any. */
  requestId?: string;
  onCompleted?: () => void;
  onFailed?: () => void;
};

/** Follows a card that is being made. Its end is told once, however many views wait for it. */
export function useCustomEndingCardStatusPolling({
  epilogueId,
  requestId = "",
  onCompleted,
  onFailed,
}: Options) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { answer, isOver } = useJobPolling({
    query: collectedEndingsQueryKeys.getCustomEndingCardStatus({ epilogueId, requestId }),
    isActive: requestId !== "",
    isOver: ({ status }) => status === "COMPLETED" || status === "FAILED",
    firstWaitMs: WAIT_MS,
    waitMs: WAIT_MS,
    onEnd(last) {
      for (const queryKey of [
        collectedEndingsInfiniteQueries.getCollectedEpilogues._def,
        collectedEndingsInfiniteQueries.getCollectedCustomEndingCards._def,
        collectedEndingsQueryKeys.getCollectedEpilogue._def,
      ])
        void queryClient.invalidateQueries({ queryKey });
      if (last?.status === "COMPLETED") return;
      // What it cost has been given back.
      void refreshBalances(queryClient);
      toast({ title: "이미지 생성에 실패했어요" });
    },
  });
  const isCompleted = isOver && answer?.status === "COMPLETED";
  const isFailed = isOver && !isCompleted;

  const tellEnd = useEffectEvent(() => (isCompleted ? onCompleted?.() : onFailed?.()));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each request ends once
  useEffect(() => {
    if (isOver) tellEnd();
  }, [isOver, requestId]);

  return {
    imageUrl: answer?.imageUrl,
    isCompleted,
    isFailed,
    isPolling: requestId !== "" && !isOver,
  };
}
