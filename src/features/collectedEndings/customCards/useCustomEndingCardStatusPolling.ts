/*
 * Asks for a card's status every five seconds until the answer is final, then refreshes the cached
 * lists and tells the caller once how it ended. Without a `requestId` nothing is asked.
 */
import { useQuery, useQueryClient } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { useToast } from "@/components/common/popups/useToast";
import { collectedEndingsInfiniteQueries } from "@/features/collectedEndings/collectedEndingsInfiniteQueries";
import { collectedEndingsQueryKeys } from "@/features/collectedEndings/collectedEndingsQueryKeys";
import type { CustomEndingCardStatus } from "@/features/collectedEndings/records";
import { refreshBalances } from "@/features/wallet/balance";

const WAIT_MS = 5000;

type Options = {
  epilogueId: string;
  /** The card that is being made, if any. */
  requestId?: string;
  onCompleted?: () => void;
  onFailed?: () => void;
};

const isFinal = (answer?: CustomEndingCardStatus) =>
  answer?.status === "COMPLETED" || answer?.status === "FAILED";

/** Follows a card that is being made. A failed status request counts as a failure, though a later one may succeed. */
export function useCustomEndingCardStatusPolling({
  epilogueId,
  requestId = "",
  onCompleted,
  onFailed,
}: Options) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { data, dataUpdatedAt, errorUpdatedAt } = useQuery({
    ...collectedEndingsQueryKeys.getCustomEndingCardStatus({ epilogueId, requestId }),
    // Just a final answer stops the polling. A failed request leaves `data` as it was, so the next
    // interval asks again.
    enabled: ({ state }) => requestId !== "" && !isFinal(state.data),
    refetchInterval: WAIT_MS,
    retry: false,
  });
  const isCompleted = data?.status === "COMPLETED";
  // Both times start at 0, so nothing has failed before the first answer. An error at 2000 after
  // data at 1000 counts as a failure; new data at 7000 takes that back.
  const isFailed = data?.status === "FAILED" || errorUpdatedAt > dataUpdatedAt;

  // An effect event sees the latest callbacks and flags without being a dependency, so a caller's
  // inline functions don't run the effect again.
  const tellEnd = useEffectEvent(() => {
    for (const queryKey of [
      collectedEndingsInfiniteQueries.getCollectedEpilogues._def,
      collectedEndingsInfiniteQueries.getCollectedCustomEndingCards._def,
      collectedEndingsQueryKeys.getCollectedEpilogue._def,
    ])
      void queryClient.invalidateQueries({ queryKey });
    if (isCompleted) return onCompleted?.();
    // A failed card is refunded.
    void refreshBalances(queryClient);
    toast({ title: "이미지 생성에 실패했어요" });
    onFailed?.();
  });
  useEffect(() => {
    if (isCompleted || isFailed) tellEnd();
  }, [isCompleted, isFailed]);

  return {
    imageUrl: data?.imageUrl,
    isCompleted,
    isFailed,
    isPolling: requestId !== "" && !isCompleted && !isFailed,
  };
}
