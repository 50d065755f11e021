/*
 * Gives a component the price of one picture and an `order` function that looks at the balance
 * before it sends anything. An order goes out through `usePaidRequest`, and the job id in the
 * answer is passed to the caller's `onSuccess`. Balances are read again when the request has
 * ended, whether it worked or not.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { postImageGeneration } from "@/features/imageGeneration/api/postImageGeneration";
import { IMAGE_GENERATION_DEFAULT_PEBBIT_COST } from "@/features/imageGeneration/constants";
import type { ImageGenerationOptions } from "@/features/imageGeneration/records";
import { refreshBalances, useGetPebbitInfo } from "@/features/wallet/balance";
import { useGetPebbitCosts } from "@/features/wallet/costs";
import { useExplainShortBalance } from "@/features/wallet/shop";
import { usePaidRequest } from "@/services/http/idempotencyKey";

/** Orders pictures, which costs pebbits. */
export function useOrderImages(onSuccess: (generationId: string) => unknown) {
  const queryClient = useQueryClient();
  const { data: costs } = useGetPebbitCosts();
  const { quantity } = useGetPebbitInfo();
  const explainShortBalance = useExplainShortBalance();
  const { handleErrorWithToast } = useApiErrorHandler();
  const sendPaid = usePaidRequest();
  // Until the costs have loaded, or if they can't be, the default price is used for the check.
  const cost = costs?.imageGenerationCost ?? IMAGE_GENERATION_DEFAULT_PEBBIT_COST;

  const { mutate, isPending } = useMutation({
    mutationFn: (options: ImageGenerationOptions) =>
      sendPaid(options, (request) => postImageGeneration(options, request)),
    onSuccess: ({ generationId }) => onSuccess(generationId),
    onError: handleErrorWithToast,
    // `void` lets the mutation finish without waiting for the balances to be refreshed.
    onSettled: () => void refreshBalances(queryClient),
  });

  return {
    /** Of one picture. */
    cost,
    isPending,
    order(options: ImageGenerationOptions) {
      if (quantity < cost) explainShortBalance();
      else mutate(options);
    },
  };
}
