/*
 * Deletes a character card and brings the game's card list up to date before the caller goes on.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { ARPGQueryKeys } from "@/features/arpg/ARPGQueryKeys";
import { deleteARPGCharacterCard } from "@/features/arpg/api/deleteARPGCharacterCard";
import type { ARPGCardParams } from "@/features/arpg/records/game";

/**
 * `onSuccess` travels with the variables, so each call can bring its own.
 */
type Variables = ARPGCardParams & { onSuccess?: () => void };

/** Calls `onSuccess` after the card list has been refetched. */
export function useDeleteARPGCharacterCard() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: ({ gameId, cardId }: Variables) => deleteARPGCharacterCard({ gameId, cardId }),
    async onSuccess(_answer, { gameId, onSuccess }) {
      const { queryKey } = ARPGQueryKeys.getARPGCharacterCardList({ gameId });
      // Awaited so that the callback runs after active list queries have refetched; it also keeps
      // the mutation pending until then.
      await queryClient.invalidateQueries({ queryKey });
      onSuccess?.();
    },
  });
}
