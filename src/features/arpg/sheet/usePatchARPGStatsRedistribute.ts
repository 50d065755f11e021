/*
 * Sends the paid request that redistributes a card's stats and puts the outcome straight into the
 * query cache. The answer replaces the cached stats, while the cached card info just gets a higher
 * count, so neither query is invalidated here. Balances are refreshed after success and failure
 * alike.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useToast } from "@/components/common/popups/useToast";
import { ARPGQueryKeys } from "@/features/arpg/ARPGQueryKeys";
import { patchARPGStatsRedistribute } from "@/features/arpg/api/patchARPGStatsRedistribute";
import type { ARPGCharacterCard, ARPGPlayedCardParams } from "@/features/arpg/records/game";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import { haptic } from "@/platform/haptic";
import { usePaidRequest } from "@/services/http/idempotencyKey";

/** Redistributes a character's stats at random. Errors aren't shown. */
export function usePatchARPGStatsRedistribute() {
  const client = useQueryClient();
  const toast = useToast();
  const sendPaid = usePaidRequest();
  return useMutation({
    mutationFn: ({ gameId, characterCardId: cardId }: ARPGPlayedCardParams) =>
      sendPaid(cardId, (options) => patchARPGStatsRedistribute({ gameId, cardId }, options)),
    onSuccess(answer, { gameId, characterCardId: cardId }) {
      const card = { gameId, cardId };
      // Info that isn't cached stays absent. Otherwise a count of 2 becomes 3, and a missing count
      // becomes 1.
      client.setQueryData(ARPGQueryKeys.getARPGCharacterCardStats(card).queryKey, answer);
      client.setQueryData<ARPGCharacterCard>(
        ARPGQueryKeys.getARPGCharacterCardInfo(card).queryKey,
        (info) => info && { ...info, redistributeStatsCount: (info.redistributeStatsCount ?? 0) + 1 },
      );
      haptic.medium();
      toast({ title: "능력치가 무작위로 재분배되었습니다" });
    },
    // Runs after an error too, because a request whose answer got lost may still have been
    // charged.
    onSettled: () => void refreshBalances(client),
  });
}
