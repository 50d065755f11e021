import { type QueryClient, useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { useToast } from "@/components/common/popups/useToast";
import { ARPGQueryKeys } from "@/features/arpg/ARPGQueryKeys";
import { patchARPGCharacterReroll } from "@/features/arpg/api/patchARPGCharacterReroll";
import type { ARPGCardParams } from "@/features/arpg/records/game";
import { isShortOfPebbits } from "@/features/wallet/isShortOfPebbits";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import { useExplainShortBalance } from "@/features/wallet/useExplainShortBalance";
import { ARPG_PEBBIT_COST } from "@/lib/arpg/constants";
import { Analytics } from "@/services/analytics/Analytics";
import { NetworkError } from "@/services/http/NetworkError";

/** Resolves once what the player looks at is there. */
function readAnew(client: QueryClient, card: ARPGCardParams) {
  // The bag changes, too, but nobody waits for that.
  for (const { queryKey } of [
    ARPGQueryKeys.getARPGCharacterCardItem(card),
    ARPGQueryKeys.getARPGCharacterCardSkill(card),
  ])
    void client.invalidateQueries({ queryKey });
  return Promise.allSettled(
    [
      ARPGQueryKeys.getARPGCharacterCardInfo(card),
      ARPGQueryKeys.getARPGCharacterCardStats(card),
      ARPGQueryKeys.getARPGCharacterCardList(card),
    ].map(({ queryKey }) => client.invalidateQueries({ queryKey })),
  );
}

/** Pending until the new character is there to be seen. */
export function usePatchARPGCharacterReroll({ funnelId }: { funnelId?: string }) {
  const client = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const explainShortBalance = useExplainShortBalance();
  return useMutation({
    // What the player looks at may have changed long before the answer.
    mutationFn: (card: ARPGCardParams) => patchARPGCharacterReroll(card, () => void readAnew(client, card)),
    onSuccess(_answer, card) {
      Analytics.logEvent("generate_done", {
        entry_point: "fast_reroll",
        feature_name: "ARPG_character",
        funnel_id: funnelId,
        service_detail: "ARPG",
        total_pebbit_count: ARPG_PEBBIT_COST.CHARCTER_REROLL,
      });
      return readAnew(client, card);
    },
    onError(error) {
      if (isShortOfPebbits(error)) return explainShortBalance();
      if (error instanceof NetworkError && error.metadata.statusCode === 400)
        toast({ title: "실패 했어요! 페빗는 차감되지 않아요" });
      else handleErrorWithToast(error);
    },
    onSettled: () => void refreshBalances(client),
  });
}
