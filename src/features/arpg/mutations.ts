/*
 * Wraps the character card API calls in mutation hooks that keep the query cache and the wallet
 * balance in step with the server. Most hooks mark the affected queries as stale after a success,
 * while the redistribution writes its answer straight into the cache. The two paid changes, reroll
 * and redistribution, go through usePaidRequest. Where a hook returns or awaits an invalidation,
 * the mutation stays pending until the active queries have been refetched; a call marked with void
 * is not waited for.
 */
import { type QueryClient, useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { refreshBalances } from "@/features/wallet/balance";
import { ARPG_PEBBIT_COST } from "@/lib/arpg";
import { haptic } from "@/platform/haptic";
import { Analytics } from "@/services/analytics/Analytics";
import { NetworkError } from "@/services/http/errors";
import { usePaidRequest } from "@/services/http/retry";
import {
  deleteARPGCharacterCard,
  patchARPGAgreement,
  patchARPGCharacterCard,
  patchARPGCharacterReroll,
  patchARPGRankingUpdate,
  patchARPGStatsRedistribute,
  postARPGCharacterCard,
} from "./api";
import { ARPGQueryKeys } from "./queries";
import type { ARPGCardParams, ARPGCharacterCard, ARPGPlayedCardParams } from "./records/game";

export function usePostARPGCharacterCard(onCreated: (card: ARPGCharacterCard) => void) {
  const client = useQueryClient();
  const toast = useToast();
  return useMutation({
    mutationFn: postARPGCharacterCard,
    onSuccess: onCreated,
    onError: () => toast({ title: "운명의 끈이 끊어졌습니다. 다시 시도하세요." }),
    // Runs after a failure as well, so the list and the balance are refreshed whatever the
    // outcome.
    onSettled(_card, _error, { gameId }) {
      void client.invalidateQueries(ARPGQueryKeys.getARPGCharacterCardList({ gameId }));
      void refreshBalances(client);
    },
  });
}

/**
 * The callback travels with the variables, so each mutate call can bring its own.
 */
type PatchVariables = Parameters<typeof patchARPGCharacterCard>[0] & { onSuccess?: () => void };

export function usePatchARPGCharacterCard() {
  const client = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    // Takes the callback out, so that only the card's change reaches the API.
    mutationFn: ({ onSuccess: _then, ...change }: PatchVariables) => patchARPGCharacterCard(change),
    async onSuccess(_answer, { onSuccess, ...card }) {
      const { getARPGCharacterCardList, getARPGCharacterCardInfo } = ARPGQueryKeys;
      // The list is refetched first, then the card; the callback runs after both and can rely on
      // fresh data.
      await client.invalidateQueries({ queryKey: getARPGCharacterCardList(card).queryKey });
      await client.invalidateQueries({ queryKey: getARPGCharacterCardInfo(card).queryKey });
      onSuccess?.();
    },
    onError: handleErrorWithToast,
  });
}

type DeleteVariables = ARPGCardParams & { onSuccess?: () => void };

/** Calls `onSuccess` after the card list has been refetched. */
export function useDeleteARPGCharacterCard() {
  const queryClient = useQueryClient();
  return useMutation({
    // Passes on the two ids only, which keeps the callback out of the request.
    mutationFn: ({ gameId, cardId }: DeleteVariables) => deleteARPGCharacterCard({ gameId, cardId }),
    async onSuccess(_answer, { gameId, onSuccess }) {
      const { queryKey } = ARPGQueryKeys.getARPGCharacterCardList({ gameId });
      await queryClient.invalidateQueries({ queryKey });
      onSuccess?.();
    },
  });
}

/** Resolves after the visible queries have been refetched. */
function refetchCard(client: QueryClient, card: ARPGCardParams) {
  // Items and skills are on other tabs.
  for (const { queryKey } of [
    ARPGQueryKeys.getARPGCharacterCardItem(card),
    ARPGQueryKeys.getARPGCharacterCardSkill(card),
  ])
    void client.invalidateQueries({ queryKey });
  // allSettled never rejects, so a failed refetch can't turn a reroll that succeeded into an
  // error.
  return Promise.allSettled(
    [
      ARPGQueryKeys.getARPGCharacterCardInfo(card),
      ARPGQueryKeys.getARPGCharacterCardStats(card),
      ARPGQueryKeys.getARPGCharacterCardList(card),
    ].map(({ queryKey }) => client.invalidateQueries({ queryKey })),
  );
}

/** Pending until the new character is loaded. */
export function usePatchARPGCharacterReroll({ funnelId }: { funnelId?: string }) {
  const client = useQueryClient();
  const toast = useToast();
  const sendPaid = usePaidRequest();
  return useMutation({
    // The options come from sendPaid and must be handed on to the API call, or the request loses
    // what usePaidRequest adds to it.
    mutationFn: (card: ARPGCardParams) =>
      sendPaid(card, (options) => patchARPGCharacterReroll(card, options)),
    onSuccess(_answer, card) {
      Analytics.logEvent("generate_done", {
        entry_point: "fast_reroll",
        feature_name: "ARPG_character",
        funnel_id: funnelId,
        service_detail: "ARPG",
        total_pebbit_count: ARPG_PEBBIT_COST.CHARCTER_REROLL,
      });
      // Returning the promise keeps the mutation pending while the card is reloaded.
      return refetchCard(client, card);
    },
    onError(error) {
      // Other errors carry no status code or user message, so nothing is shown for them.
      if (!(error instanceof NetworkError)) return;
      const { statusCode } = error.metadata;
      // A 400 or 500 gets the fixed text saying that nothing was charged; another status, such as
      // 402, shows the error's own message.
      const isUnpaid = statusCode === 400 || statusCode === 500;
      toast({ title: isUnpaid ? "실패 했어요! 페빗는 차감되지 않아요" : error.userMessage });
    },
    onSettled: () => void refreshBalances(client),
  });
}

/** Redistributes a character's stats at random. Errors aren't shown. */
export function usePatchARPGStatsRedistribute() {
  const client = useQueryClient();
  const toast = useToast();
  const sendPaid = usePaidRequest();
  return useMutation({
    // The play screens call the id characterCardId and the card queries call it cardId, so it is
    // renamed here.
    mutationFn: ({ gameId, characterCardId: cardId }: ARPGPlayedCardParams) =>
      sendPaid(cardId, (options) => patchARPGStatsRedistribute({ gameId, cardId }, options)),
    onSuccess(answer, { gameId, characterCardId: cardId }) {
      const card = { gameId, cardId };
      // The answer holds the new stats, so they appear without another request.
      client.setQueryData(ARPGQueryKeys.getARPGCharacterCardStats(card).queryKey, answer);
      // Counts the redistribution locally: a missing count becomes 1, and 2 becomes 3. If the card
      // info isn't cached, the updater returns undefined and the cache stays as it is.
      client.setQueryData<ARPGCharacterCard>(
        ARPGQueryKeys.getARPGCharacterCardInfo(card).queryKey,
        (info) => info && { ...info, redistributeStatsCount: (info.redistributeStatsCount ?? 0) + 1 },
      );
      haptic.medium();
      toast({ title: "능력치가 무작위로 재분배되었습니다" });
    },
    // The balance is refreshed after errors too, since a request can fail on the way back after
    // the server has handled it.
    onSettled: () => void refreshBalances(client),
  });
}

/** Errors aren't shown: the notice appears again next time. */
export function usePatchARPGAgreement() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: patchARPGAgreement,
    // Returns the promise, so the mutation is pending until the agreement query has been
    // refetched.
    onSuccess: (_answer, { gameId }) =>
      queryClient.invalidateQueries({ queryKey: ARPGQueryKeys.getARPGAgreement({ gameId }).queryKey }),
  });
}

/** Marks ranking updates as read. */
export function usePatchARPGRankingUpdate() {
  const client = useQueryClient();
  return useMutation({
    mutationFn: patchARPGRankingUpdate,
    onSuccess: (_answer, card) =>
      client.invalidateQueries({ queryKey: ARPGQueryKeys.getARPGRankingUpdate(card).queryKey }),
  });
}
