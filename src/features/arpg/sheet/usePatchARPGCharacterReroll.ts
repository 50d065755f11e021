/*
 * Rerolls a character for a fee and reloads what the reroll may have changed. The request goes
 * through `sendPaid`, success is logged and followed by refetching the card, and the balances are
 * refreshed whatever the outcome.
 */
import { type QueryClient, useMutation, useQueryClient } from "@tanstack/react-query";
import { useToast } from "@/components/common/popups/useToast";
import { ARPGQueryKeys } from "@/features/arpg/ARPGQueryKeys";
import { patchARPGCharacterReroll } from "@/features/arpg/api/patchARPGCharacterReroll";
import type { ARPGCardParams } from "@/features/arpg/records/game";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import { ARPG_PEBBIT_COST } from "@/lib/arpg/constants";
import { Analytics } from "@/services/analytics/Analytics";
import { usePaidRequest } from "@/services/http/idempotencyKey";
import { NetworkError } from "@/services/http/NetworkError";

/** Resolves after the visible queries have been refetched. */
function refetchCard(client: QueryClient, card: ARPGCardParams) {
  // Items and skills are on other tabs.
  for (const { queryKey } of [
    ARPGQueryKeys.getARPGCharacterCardItem(card),
    ARPGQueryKeys.getARPGCharacterCardSkill(card),
  ])
    void client.invalidateQueries({ queryKey });
  // `allSettled` keeps one failed refetch from turning a paid reroll into an error.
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
      // Returning the promise makes the mutation wait for it; without that, the old character
      // would still show when pending ends.
      return refetchCard(client, card);
    },
    onError(error) {
      // Errors of other kinds show no toast here.
      if (!(error instanceof NetworkError)) return;
      const { statusCode } = error.metadata;
      // Only 400 and 500 tell the player that nothing was charged; a 502, for example, shows the
      // error's own message.
      const isUnpaid = statusCode === 400 || statusCode === 500;
      toast({ title: isUnpaid ? "실패 했어요! 페빗는 차감되지 않아요" : error.userMessage });
    },
    // `void` leaves the balance refresh out of the pending time.
    onSettled: () => void refreshBalances(client),
  });
}
