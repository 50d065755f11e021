import { useMutation, useQueryClient } from "@tanstack/react-query";
import {
  generateCustomEndingCard,
  getCustomCardPath,
} from "@/features/collectedEndings/api/generateCustomEndingCard";
import { useOrderState } from "@/services/http/orders";
import { refreshAfterOrder } from "./refreshAfterOrder";

type Options = {
  enabled?: boolean;
  storyId: string;
  epilogueId: string;
  onError?: (error: Error) => void;
  onSuccess?: () => void;
};

/** Orders a card of the reader's own for an epilogue: one at a time, also where its screen was left and opened anew. */
export function useGenerateCustomEndingCard({
  enabled = true,
  storyId,
  epilogueId,
  onError,
  onSuccess,
}: Options) {
  const queryClient = useQueryClient();
  const order = useOrderState(enabled ? getCustomCardPath({ storyId, epilogueId }) : "");
  const { mutate, data, isError } = useMutation({
    mutationFn: generateCustomEndingCard,
    onSuccess,
    onError,
    onSettled: () => refreshAfterOrder(queryClient),
  });
  return {
    /** At the price that the reader has agreed to. */
    generate(shownPrice: number) {
      if (enabled && !order) mutate({ storyId, epilogueId, shownPrice });
    },
    isError,
    order,
    requestId: data?.requestId,
  };
}
