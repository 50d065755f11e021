import { useIsMutating, useMutation, useQueryClient } from "@tanstack/react-query";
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

/** Orders a card of the reader's own for an epilogue: one at a time, also where its screen was left and opened anew. */
export function useGenerateCustomEndingCard({
  enabled = true,
  storyId,
  epilogueId,
  seen,
  onError,
  onSuccess,
}: Options) {
  const queryClient = useQueryClient();
  const mutationKey = ["generateCustomEndingCard", epilogueId];
  const { mutate, data, isError } = useMutation({
    mutationKey,
    mutationFn: generateCustomEndingCard,
    onSuccess,
    onError,
    onSettled: () => refreshAfterOrder(queryClient),
  });
  return {
    /** At the price that the reader has agreed to. */
    generate(shownPrice: number) {
      if (enabled && !queryClient.isMutating({ mutationKey }))
        mutate({ storyId, epilogueId, seen, shownPrice });
    },
    isError,
    isPending: useIsMutating({ mutationKey }) > 0,
    requestId: data?.requestId,
  };
}
