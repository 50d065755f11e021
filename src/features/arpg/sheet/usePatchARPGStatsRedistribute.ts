import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useToast } from "@/components/common/popups/useToast";
import { ARPGQueryKeys } from "@/features/arpg/ARPGQueryKeys";
import { patchARPGStatsRedistribute } from "@/features/arpg/api/patchARPGStatsRedistribute";
import type { ARPGCharacterCard, ARPGPlayedCardParams } from "@/features/arpg/records/game";
import { hasOtherPrice } from "@/features/wallet/hasOtherPrice";
import { isShortOfPebbits } from "@/features/wallet/isShortOfPebbits";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import { useExplainShortBalance } from "@/features/wallet/useExplainShortBalance";
import { haptic } from "@/platform/haptic";

/** Deals a character's stats anew. A failure changes nothing, and says nothing but that there are too few pebbits, or that the price is another. */
export function usePatchARPGStatsRedistribute() {
  const client = useQueryClient();
  const toast = useToast();
  const explainShortBalance = useExplainShortBalance();
  return useMutation({
    mutationFn: ({ characterCardId: cardId, ...order }: ARPGPlayedCardParams & { shownPrice?: number }) =>
      patchARPGStatsRedistribute({ cardId, ...order }),
    onSuccess(answer, { gameId, characterCardId: cardId }) {
      const card = { gameId, cardId };
      client.setQueryData(ARPGQueryKeys.getARPGCharacterCardStats(card).queryKey, answer);
      client.setQueryData<ARPGCharacterCard>(
        ARPGQueryKeys.getARPGCharacterCardInfo(card).queryKey,
        (info) => info && { ...info, redistributeStatsCount: (info.redistributeStatsCount ?? 0) + 1 },
      );
      haptic.medium();
      toast({ title: "능력치가 무작위로 재분배되었습니다" });
    },
    onError(error, { gameId, characterCardId: cardId }) {
      const card = { gameId, cardId };
      // Another window may have dealt them.
      void client.invalidateQueries(ARPGQueryKeys.getARPGCharacterCardStats(card));
      void client.invalidateQueries(ARPGQueryKeys.getARPGCharacterCardInfo(card));
      if (isShortOfPebbits(error)) explainShortBalance();
      else if (hasOtherPrice(error)) toast({ title: error.userMessage });
    },
    onSettled: () => void refreshBalances(client),
  });
}
