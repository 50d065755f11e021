import { useMutation, useQueryClient } from "@tanstack/react-query";
import { ARPGQueryKeys } from "@/features/arpg/ARPGQueryKeys";
import { deleteARPGCharacterCard } from "@/features/arpg/api/deleteARPGCharacterCard";
import type { ARPGCardParams } from "@/features/arpg/records/game";

type Variables = ARPGCardParams & { onSuccess?: () => void };

/** The card has left the list when `onSuccess` runs. */
export function useDeleteARPGCharacterCard() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: ({ gameId, cardId }: Variables) => deleteARPGCharacterCard({ gameId, cardId }),
    async onSuccess(_answer, { gameId, onSuccess }) {
      const { queryKey } = ARPGQueryKeys.getARPGCharacterCardList({ gameId });
      await queryClient.invalidateQueries({ queryKey });
      onSuccess?.();
    },
  });
}
