/*
 * Sends a paid order for one card and hands out the `requestId` from its answer, by which the
 * card's status can be asked for.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import {
  type CardTarget,
  generateCustomEndingCard,
} from "@/features/collectedEndings/api/generateCustomEndingCard";
import { usePaidRequest } from "@/services/http/idempotencyKey";
import { refreshAfterOrder } from "./refreshAfterOrder";

type Options = CardTarget & {
  enabled?: boolean;
  onError?: (error: Error) => void;
  onSuccess?: () => void;
};

/** Orders a card of the reader's own for an epilogue. */
export function useGenerateCustomEndingCard({
  enabled = true,
  storyId,
  epilogueId,
  onError,
  onSuccess,
}: Options) {
  const queryClient = useQueryClient();
  const sendPaid = usePaidRequest();
  const { mutate, data, isPending, reset } = useMutation({
    mutationFn: (target: CardTarget) =>
      sendPaid(target, (options) => generateCustomEndingCard(target, options)),
    onSuccess,
    onError,
    // Balances and lists are refreshed on success and on error alike.
    onSettled: () => refreshAfterOrder(queryClient),
  });
  // `requestId` stays until `forget` resets the mutation or another order starts. `generate` does
  // nothing while disabled or pending.
  return {
    generate() {
      if (enabled && !isPending) mutate({ storyId, epilogueId });
    },
    isPending,
    requestId: data?.requestId,
    forget: reset,
  };
}
