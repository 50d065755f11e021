/*
 * Creates a character card and hands it to the caller's `onCreated`. Whether that worked or not,
 * the game's card list and the balances are then refreshed.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useToast } from "@/components/common/popups/useToast";
import { ARPGQueryKeys } from "@/features/arpg/ARPGQueryKeys";
import { postARPGCharacterCard } from "@/features/arpg/api/postARPGCharacterCard";
import type { ARPGCharacterCard } from "@/features/arpg/records/game";
import { refreshBalances } from "@/features/wallet/refreshBalances";

export function usePostARPGCharacterCard(onCreated: (card: ARPGCharacterCard) => void) {
  const client = useQueryClient();
  const toast = useToast();
  return useMutation({
    mutationFn: postARPGCharacterCard,
    onSuccess: onCreated,
    onError: () => toast({ title: "운명의 끈이 끊어졌습니다. 다시 시도하세요." }),
    // An error doesn't prove that nothing was created or charged, so both are loaded again here
    // rather than in `onSuccess`.
    onSettled(_card, _error, { gameId }) {
      void client.invalidateQueries(ARPGQueryKeys.getARPGCharacterCardList({ gameId }));
      void refreshBalances(client);
    },
  });
}
