import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useRef } from "react";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { postImageGeneration } from "@/features/imageGeneration/api/postImageGeneration";
import { IMAGE_GENERATION_DEFAULT_PEBBIT_COST } from "@/features/imageGeneration/constants";
import type { ImageGenerationOptions } from "@/features/imageGeneration/records";
import { isShortOfPebbits } from "@/features/wallet/isShortOfPebbits";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import { useExplainShortBalance } from "@/features/wallet/useExplainShortBalance";
import { useGetPebbitCosts } from "@/features/wallet/useGetPebbitCosts";
import { useGetPebbitInfo } from "@/features/wallet/useGetPebbitInfo";
import { getImageOrderKey } from "./getImageOrderKey";

/** Orders pictures, which costs pebbits. A refusal is explained here. */
export function useOrderImages(onSuccess: (generationId: string) => unknown) {
  const queryClient = useQueryClient();
  const { data: costs } = useGetPebbitCosts();
  const { quantity, isPending: isBalanceUnknown } = useGetPebbitInfo();
  const explainShortBalance = useExplainShortBalance();
  const { handleErrorWithToast } = useApiErrorHandler();
  const isSending = useRef(false);
  const cost = costs?.imageGenerationCost ?? IMAGE_GENERATION_DEFAULT_PEBBIT_COST;

  const { mutate, isPending } = useMutation({
    mutationFn: (options: ImageGenerationOptions) =>
      postImageGeneration(options, getImageOrderKey(options.type).get()),
    onSuccess({ generationId }, { type }) {
      getImageOrderKey(type).renew();
      return onSuccess(generationId);
    },
    onError(error) {
      if (isShortOfPebbits(error)) explainShortBalance();
      else handleErrorWithToast(error);
    },
    onSettled() {
      isSending.current = false;
      void refreshBalances(queryClient);
    },
  });

  return {
    /** Of one picture. */
    cost,
    isPending,
    order(options: ImageGenerationOptions) {
      if (isSending.current) return;
      // While the balance is unknown the server decides.
      if (!isBalanceUnknown && quantity < cost) {
        explainShortBalance();
        return;
      }
      isSending.current = true;
      mutate(options);
    },
  };
}
