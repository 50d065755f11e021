import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useToast } from "@/components/common/popups/useToast";
import { ARPGQueryKeys } from "@/features/arpg/ARPGQueryKeys";
import { getARPGCharacterCardList } from "@/features/arpg/api/getARPGCharacterCardList";
import { postARPGCharacterCard } from "@/features/arpg/api/postARPGCharacterCard";
import { useARPGCharacterBuilderStore } from "@/features/arpg/builder/useARPGCharacterBuilderStore";
import type { ARPGCharacterCard, ARPGCharacterData } from "@/features/arpg/records/game";
import { isShortOfPebbits } from "@/features/wallet/isShortOfPebbits";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import { useIapStore } from "@/features/wallet/useIapStore";
import { NetworkError } from "@/services/http/NetworkError";
import { recoverResult } from "@/services/http/recoverResult";

type Draft = { characterData: ARPGCharacterData; creationKey: string };

const create = ({ characterData, creationKey }: Draft) =>
  recoverResult(postARPGCharacterCard(characterData, creationKey), async () => {
    const { characterCards } = await getARPGCharacterCardList(characterData);
    // No two in a game share a name.
    return characterCards.find(({ name }) => name === characterData.name);
  });

/** Has a character made of a draft, once. */
export function usePostARPGCharacterCard(onCreated: (card: ARPGCharacterCard) => void) {
  const client = useQueryClient();
  const toast = useToast();
  return useMutation({
    mutationFn: create,
    onSuccess: onCreated,
    // Also when the player has left before.
    onError(error, { creationKey }) {
      // What was refused fails again as it is.
      const reason = (error instanceof NetworkError && error.userMessage) || undefined;
      toast({ title: "운명의 끈이 끊어졌습니다. 다시 시도하세요.", description: reason });
      useARPGCharacterBuilderStore.getState().keepAfterFailure(creationKey);
      if (isShortOfPebbits(error)) useIapStore.getState().showIapSheet();
    },
    // After a failure, too: the answer may have been lost on its way back only.
    onSettled(_card, _error, { characterData: { gameId } }) {
      void client.invalidateQueries(ARPGQueryKeys.getARPGCharacterCardList({ gameId }));
      void refreshBalances(client);
    },
  });
}
