/*
 * Saves changes to a character card, then refreshes the card list and the card before telling the
 * caller.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { ARPGQueryKeys } from "@/features/arpg/ARPGQueryKeys";
import { patchARPGCharacterCard } from "@/features/arpg/api/patchARPGCharacterCard";

type Change = Parameters<typeof patchARPGCharacterCard>[0] & { onSuccess?: () => void };

export function usePatchARPGCharacterCard() {
  const client = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    // The callback travels with the variables and is taken out here, so the API function gets only
    // the change.
    mutationFn: ({ onSuccess: _then, ...change }: Change) => patchARPGCharacterCard(change),
    async onSuccess(_answer, { onSuccess, ...card }) {
      const { getARPGCharacterCardList, getARPGCharacterCardInfo } = ARPGQueryKeys;
      // Awaiting both keeps the mutation pending until active queries have refetched, so
      // `onSuccess` runs with fresh data on screen.
      await client.invalidateQueries({ queryKey: getARPGCharacterCardList(card).queryKey });
      await client.invalidateQueries({ queryKey: getARPGCharacterCardInfo(card).queryKey });
      onSuccess?.();
    },
    onError: handleErrorWithToast,
  });
}
