import { useMutation, useQueryClient } from "@tanstack/react-query";
import { ARPGQueryKeys } from "@/features/arpg/ARPGQueryKeys";
import { deleteARPGCharacterCard } from "@/features/arpg/api/deleteARPGCharacterCard";
import type { ARPGCardParams } from "@/features/arpg/records/game";
import { NetworkError } from "@/services/http/NetworkError";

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
        if (!(error instanceof NetworkError && error.metadata.statusCode === 404)) throw error;
      }
    },
    async onSuccess(_answer, { gameId, onSuccess }) {
      const { queryKey } = ARPGQueryKeys.getARPGCharacterCardList({ gameId });
      await queryClient.invalidateQueries({ queryKey });
      onSuccess?.();
    },
  });
}
