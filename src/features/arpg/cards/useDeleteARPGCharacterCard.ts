import { useMutation, useQueryClient } from "@tanstack/react-query";
import { ARPGQueryKeys } from "@/features/arpg/ARPGQueryKeys";
import { deleteARPGCharacterCard } from "@/features/arpg/api/deleteARPGCharacterCard";
import type { ARPGCardParams } from "@/features/arpg/records/game";
import { isNotFound } from "@/services/http/isNotFound";

type Variables = ARPGCardParams & { onSuccess?: () => void };

/** The card has left the list when `onSuccess` runs. */
export function useDeleteARPGCharacterCard() {
  const queryClient = useQueryClient();
  return useMutation({
    async mutationFn({ gameId, cardId }: Variables) {
      try {
        await deleteARPGCharacterCard({ gameId, cardId });
      } catch (error) {
        // Another window has been quicker.
        if (!isNotFound(error)) throw error;
      }
    },
    async onSuccess(_answer, { gameId, onSuccess }) {
      const { queryKey } = ARPGQueryKeys.getARPGCharacterCardList({ gameId });
      await queryClient.invalidateQueries({ queryKey });
      onSuccess?.();
    },
  });
}
