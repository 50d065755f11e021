import { type QueryClient, useMutation, useQuery, useQueryClient } from "@tanstack/react-query";
import { useEffect, useEffectEvent, useState } from "react";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { refreshBalances } from "@/features/wallet/balance";
import { useGetPebbitCosts } from "@/features/wallet/costs";
import { DEFAULT_COSTS } from "@/lib/prices";
import { usePaidRequest } from "@/services/http/retry";
import { type CardTarget, changePrimaryEndingCard, generateCustomEndingCard } from "./api";
import { collectedEndingsInfiniteQueries, collectedEndingsQueryKeys } from "./queries";
import type { CustomEndingCardCostInfo, CustomEndingCardStatus, Epilogue } from "./records";

/** What the next card costs. */
export const getCustomEndingCardPrice = ({ currentPrice, originalPrice }: CustomEndingCardCostInfo) =>
  currentPrice ?? originalPrice;

/** After a card was ordered, and also after that failed: only the answer may have been lost. */
function refreshAfterOrder(queryClient: QueryClient) {
  for (const queryKey of [
    collectedEndingsInfiniteQueries.getCollectedEpilogues._def,
    collectedEndingsInfiniteQueries.getCollectedCustomEndingCards._def,
    collectedEndingsQueryKeys.getCustomEndingCardCostInfo._def,
    collectedEndingsQueryKeys.getCollectedEpilogue._def,
  ])
    void queryClient.invalidateQueries({ queryKey });
  void refreshBalances(queryClient);
}

export type EndingPlace = { snapshotId?: string; endingId?: string };

/** Asks anew for the lists, in all their orders, that show an ending's cards. */
export function refreshEndingCards(queryClient: QueryClient, { snapshotId, endingId }: EndingPlace) {
  if (!snapshotId) return;
  const { getCollectedEpilogues, getCollectedCustomEndingCards } = collectedEndingsInfiniteQueries;
  if (endingId)
    void queryClient.invalidateQueries({
      queryKey: [...getCollectedEpilogues._def, { endingId, snapshotId }],
    });
  void queryClient.invalidateQueries({ queryKey: [...getCollectedCustomEndingCards._def, { snapshotId }] });
}

type ChangePrimaryEndingCardOptions = EndingPlace & {
  epilogueId: string;
  onError?: () => void;
  onSuccess?: (cardId: string) => void;
};

/** Chooses the card that stands for an epilogue. */
export function useChangePrimaryEndingCard({
  epilogueId,
  endingId,
  snapshotId,
  onError,
  onSuccess,
}: ChangePrimaryEndingCardOptions) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { mutate: changePrimary, isPending } = useMutation({
    mutationFn: (cardId: string) => changePrimaryEndingCard(epilogueId, cardId),
    onSuccess(_answer, cardId) {
      toast({ title: "대표 이미지를 변경했어요" });
      refreshEndingCards(queryClient, { snapshotId, endingId });
      if (snapshotId)
        void queryClient.invalidateQueries({
          queryKey: collectedEndingsQueryKeys.getCollectedEpilogue({ snapshotId, epilogueId }).queryKey,
        });
      onSuccess?.(cardId);
    },
    onError(error) {
      handleErrorWithToast(error);
      onError?.();
    },
  });
  return { changePrimary, isPending };
}

const WAIT_MS = 5000;

type CustomEndingCardStatusPollingOptions = {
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
}: CustomEndingCardStatusPollingOptions) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { data, dataUpdatedAt, errorUpdatedAt } = useQuery({
    ...collectedEndingsQueryKeys.getCustomEndingCardStatus({ epilogueId, requestId }),
    enabled: ({ state }) => requestId !== "" && !isFinal(state.data),
    refetchInterval: WAIT_MS,
    retry: false,
  });
  const isCompleted = data?.status === "COMPLETED";
  const isFailed = data?.status === "FAILED" || errorUpdatedAt > dataUpdatedAt;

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

type GenerateCustomEndingCardOptions = CardTarget & {
  enabled?: boolean;
  onError?: (error: Error) => void;
  onSuccess?: () => void;
};

/** Orders a card of the reader's own for an epilogue. */
export function useGenerateCustomEndingCard({
  enabled = true,
  storyId,
  epilogueId,
  onError,
  onSuccess,
}: GenerateCustomEndingCardOptions) {
  const queryClient = useQueryClient();
  const sendPaid = usePaidRequest();
  const { mutate, data, isPending, reset } = useMutation({
    mutationFn: (target: CardTarget) =>
      sendPaid(target, (options) => generateCustomEndingCard(target, options)),
    onSuccess,
    onError,
    onSettled: () => refreshAfterOrder(queryClient),
  });
  return {
    generate() {
      if (enabled && !isPending) mutate({ storyId, epilogueId });
    },
    isPending,
    requestId: data?.requestId,
    forget: reset,
  };
}

type GenerateCustomEndingCardWithLoadingOptions = {
  focusedEpilogue?: Epilogue;
  storyId: string;
  onError?: (error: Error) => void;
};

/** Orders a card for the epilogue in focus, and knows for which one it is being made. */
export function useGenerateCustomEndingCardWithLoading({
  focusedEpilogue,
  storyId,
  onError,
}: GenerateCustomEndingCardWithLoadingOptions) {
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

export function useGetCustomEndingCardCostInfo() {
  const { data: costs } = useGetPebbitCosts();
  const { data, isPending } = useQuery(collectedEndingsQueryKeys.getCustomEndingCardCostInfo());
  const costInfo: CustomEndingCardCostInfo = {
    originalPrice: (costs ?? DEFAULT_COSTS).customEndingCardGenerationCost,
    ...data,
  };
  return { costInfo, isPending };
}
