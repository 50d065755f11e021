import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useToast } from "@/components/common/popups/useToast";
import { ARPGQueryKeys } from "@/features/arpg/ARPGQueryKeys";
import { postARPGCharacterCard } from "@/features/arpg/api/postARPGCharacterCard";
import type { ARPGCharacterCard, ARPGCharacterData } from "@/features/arpg/records/game";
import { isShortOfPebbits } from "@/features/wallet/isShortOfPebbits";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import { useIapStore } from "@/features/wallet/useIapStore";
import { NetworkError } from "@/services/http/NetworkError";

type Draft = { characterData: ARPGCharacterData; creationKey: string };

/** Has a character made of a draft, once. */
export function usePostARPGCharacterCard(onCreated: (card: ARPGCharacterCard) => void, onLate?: () => void) {
  const client = useQueryClient();
  const toast = useToast();
  return useMutation({
    mutationFn: ({ characterData, creationKey }: Draft) =>
      postARPGCharacterCard(characterData, creationKey, onLate),
    onSuccess: onCreated,
    // Also when the player has left before.
    onError(error) {
      if (error instanceof NetworkError)
        toast({
          title: "운명의 끈이 끊어졌습니다. 다시 시도하세요.",
          description: error.userMessage || undefined,
        });
      if (isShortOfPebbits(error)) useIapStore.getState().showIapSheet();
    },
    onSettled(_card, _error, { characterData: { gameId } }) {
      void client.invalidateQueries(ARPGQueryKeys.getARPGCharacterCardList({ gameId }));
      void refreshBalances(client);
    },
  });
}
