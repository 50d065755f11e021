import { useMutation, useQueryClient } from "@tanstack/react-query";
import { generateCustomEndingCard } from "@/features/collectedEndings/api/generateCustomEndingCard";
import { refreshAfterOrder } from "./refreshAfterOrder";

type Options = {
  enabled?: boolean;
  storyId: string;
  epilogueId: string;
  /** The cards that the reader sees while ordering another one. */
  seen?: unknown;
  onError?: (error: Error) => void;
  onSuccess?: () => void;
};

/** Each card is paid: while one is being ordered for an epilogue, a second press orders none. */
const ordered = new Set<string>();

/** Orders a card of the reader's own for an epilogue. */
export function useGenerateCustomEndingCard({
  enabled = true,
  storyId,
  epilogueId,
  seen,
  onError,
  onSuccess,
}: Options) {
  const queryClient = useQueryClient();
  const { mutate, data, isError, isPending } = useMutation({
    mutationFn: generateCustomEndingCard,
    onSuccess,
    onError,
    onSettled(_answer, _error, order) {
      ordered.delete(order.epilogueId);
      refreshAfterOrder(queryClient);
    },
  });
  return {
    /** At the price that the reader has agreed to. */
    generate(shownPrice: number) {
      if (!enabled || ordered.has(epilogueId)) return;
      ordered.add(epilogueId);
      mutate({ storyId, epilogueId, seen, shownPrice });
    },
    isError,
    isPending,
    requestId: data?.requestId,
  };
}
