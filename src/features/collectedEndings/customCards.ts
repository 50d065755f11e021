/*
 * Orders custom ending cards, follows them until they are finished and changes which card
 * represents an epilogue. An order yields a request id; polling starts with it and ends with a
 * completed or failed status. Each step invalidates the cached lists and epilogues that show the
 * cards, and the balance is refreshed after an order and after a failure.
 * `useGenerateCustomEndingCardWithLoading` joins ordering and polling, and resets the order at the
 * end so that the next one starts fresh.
 */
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

/** The price of the next card. */
export const getCustomEndingCardPrice = ({ currentPrice, originalPrice }: CustomEndingCardCostInfo) =>
  currentPrice ?? originalPrice;

/** Also runs after a failed request, since the server may have accepted the order. */
function refreshAfterOrder(queryClient: QueryClient) {
  for (const queryKey of [
    collectedEndingsInfiniteQueries.getCollectedEpilogues._def,
    collectedEndingsInfiniteQueries.getCollectedCustomEndingCards._def,
    collectedEndingsQueryKeys.getCustomEndingCardCostInfo._def,
    collectedEndingsQueryKeys.getCollectedEpilogue._def,
  ])
    void queryClient.invalidateQueries({ queryKey });
  // Nothing here is awaited, so the order counts as settled without waiting for these refetches.
  void refreshBalances(queryClient);
}

/** Identifies the lists that show an ending's cards. */
export type EndingListParams = { snapshotId?: string; endingId?: string };

/** Refetches the lists, in every order, that show an ending's cards. */
export function refreshEndingCards(queryClient: QueryClient, { snapshotId, endingId }: EndingListParams) {
  // Without a snapshot id no list can be singled out, so nothing is refetched.
  if (!snapshotId) return;
  const { getCollectedEpilogues, getCollectedCustomEndingCards } = collectedEndingsInfiniteQueries;
  // Query keys match partially, so an object without the order covers the lists in every order. A
  // missing ending id skips just these lists, not the custom card lists below.
  if (endingId)
    void queryClient.invalidateQueries({
      queryKey: [...getCollectedEpilogues._def, { endingId, snapshotId }],
    });
  void queryClient.invalidateQueries({ queryKey: [...getCollectedCustomEndingCards._def, { snapshotId }] });
}

type PrimaryCardOptions = EndingListParams & {
  epilogueId: string;
  onError?: () => void;
  onSuccess?: (cardId: string) => void;
};

/** Changes the card that represents an epilogue. */
export function useChangePrimaryEndingCard({
  epilogueId,
  endingId,
  snapshotId,
  onError,
  onSuccess,
}: PrimaryCardOptions) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  // These callbacks belong to the mutation itself, so they also run when the component has
  // unmounted before the answer arrives.
  const { mutate: changePrimary, isPending } = useMutation({
    mutationFn: (cardId: string) => changePrimaryEndingCard(epilogueId, cardId),
    onSuccess(_answer, cardId) {
      toast({ title: "대표 이미지를 변경했어요" });
      refreshEndingCards(queryClient, { snapshotId, endingId });
      // `refreshEndingCards` covers just the lists; the epilogue's own cache entry has to be
      // invalidated separately.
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

/**
 * Five seconds between status requests.
 */
const POLLING_MS = 5000;

type PollingOptions = {
  epilogueId: string;
  /** Polling starts when the request's id is known. */
  requestId?: string;
  onCompleted?: () => void;
  onFailed?: () => void;
};

const isFinal = (answer?: CustomEndingCardStatus) =>
  answer?.status === "COMPLETED" || answer?.status === "FAILED";

/** Polls until the card is finished. A failed status request counts as a failure, but polling continues. */
export function useCustomEndingCardStatusPolling({
  epilogueId,
  requestId = "",
  onCompleted,
  onFailed,
}: PollingOptions) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { data, dataUpdatedAt, errorUpdatedAt } = useQuery({
    ...collectedEndingsQueryKeys.getCustomEndingCardStatus({ epilogueId, requestId }),
    // Reads the cached answer, so a final status disables the query and thereby stops the interval
    // too.
    enabled: ({ state }) => requestId !== "" && !isFinal(state.data),
    refetchInterval: POLLING_MS,
    retry: false,
  });
  const isCompleted = data?.status === "COMPLETED";
  // Both times are 0 before the first answer, so nothing has failed yet. With data at 1000 and an
  // error at 6000 this is true; a good answer at 11000 makes it false again.
  const isFailed = data?.status === "FAILED" || errorUpdatedAt > dataUpdatedAt;

  // As an effect event this sees the latest callbacks without being a dependency, so a new
  // `onCompleted` on each render doesn't run the effect again.
  const handleEnd = useEffectEvent(() => {
    for (const queryKey of [
      collectedEndingsInfiniteQueries.getCollectedEpilogues._def,
      collectedEndingsInfiniteQueries.getCollectedCustomEndingCards._def,
      collectedEndingsQueryKeys.getCollectedEpilogue._def,
    ])
      void queryClient.invalidateQueries({ queryKey });
    // Success leaves here, as the steps below are just for failures.
    if (isCompleted) return onCompleted?.();
    // A failed card is refunded.
    void refreshBalances(queryClient);
    toast({ title: "이미지 생성에 실패했어요" });
    onFailed?.();
  });
  // Depends on the two flags alone, so further polls that leave them unchanged don't repeat the
  // toast or the callbacks.
  useEffect(() => {
    if (isCompleted || isFailed) handleEnd();
  }, [isCompleted, isFailed]);

  return {
    imageUrl: data?.imageUrl,
    isCompleted,
    isFailed,
    isPolling: requestId !== "" && !isCompleted && !isFailed,
  };
}

type GenerationOptions = CardTarget & {
  enabled?: boolean;
  onError?: (error: Error) => void;
  onSuccess?: () => void;
};

/** Orders a custom card for an epilogue. */
export function useGenerateCustomEndingCard({
  enabled = true,
  storyId,
  epilogueId,
  onError,
  onSuccess,
}: GenerationOptions) {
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
      // `isPending` covers just the sending of the order, not the generation that follows, which
      // polling tracks.
      if (enabled && !isPending) mutate({ storyId, epilogueId });
    },
    isPending,
    requestId: data?.requestId,
    reset,
  };
}

/** Orders a card for the focused epilogue and returns the epilogue whose card is being generated. */
export function useGenerateCustomEndingCardWithLoading({
  focusedEpilogue,
  storyId,
  onError,
}: {
  focusedEpilogue?: Epilogue;
  storyId: string;
  onError?: (error: Error) => void;
}) {
  // Remembers which epilogue was ordered for, since the focus may move to another while its card
  // is being generated.
  const [orderedEpilogueId, setOrderedEpilogueId] = useState<string>();
  // Without a focused epilogue the order is disabled, so the fallback id is never sent.
  const { generate, isPending, requestId, reset } = useGenerateCustomEndingCard({
    enabled: focusedEpilogue !== undefined,
    storyId,
    epilogueId: focusedEpilogue?._id ?? "",
    onError,
  });
  // `reset` clears the order's answer and with it the request id, which ends the polling.
  const { isPolling } = useCustomEndingCardStatusPolling({
    epilogueId: orderedEpilogueId ?? "",
    requestId,
    onCompleted: reset,
    onFailed: reset,
  });
  return {
    generate() {
      setOrderedEpilogueId(focusedEpilogue?._id);
      generate();
    },
    generatingEpilogueId: isPolling ? orderedEpilogueId : undefined,
    isPending,
  };
}

export function useGetCustomEndingCardCostInfo() {
  const { data: costs } = useGetPebbitCosts();
  const { data, isPending } = useQuery(collectedEndingsQueryKeys.getCustomEndingCardCostInfo());
  // The spread comes last, so a fetched `originalPrice` replaces the general cost. Until data
  // arrives the spread adds nothing, and the price comes from the loaded costs or else
  // `DEFAULT_COSTS`.
  const costInfo: CustomEndingCardCostInfo = {
    originalPrice: (costs ?? DEFAULT_COSTS).customEndingCardGenerationCost,
    ...data,
  };
  return { costInfo, isPending };
}
