import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { useOnePress } from "@/components/common/hooks/useOnePress";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { getImageOrderPlace, postImageGeneration } from "@/features/imageGeneration/api/postImageGeneration";
import { IMAGE_GENERATION_DEFAULT_PEBBIT_COST } from "@/features/imageGeneration/constants";
import type { ImageGenerationOptions, ImageGenerationType } from "@/features/imageGeneration/records";
import { isShortOfPebbits } from "@/features/wallet/isShortOfPebbits";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import { useCanPay } from "@/features/wallet/useCanPay";
import { useExplainShortBalance } from "@/features/wallet/useExplainShortBalance";
import { useGetPebbitCosts } from "@/features/wallet/useGetPebbitCosts";
import { isAlone, readOrders, useOrderState } from "@/services/http/orders";

type Order = { options: ImageGenerationOptions; writeKey?: string };

/** Orders pictures, which costs pebbits. A refusal is explained here. */
export function useOrderImages(type: ImageGenerationType, onSuccess: (generationId: string) => unknown) {
  const queryClient = useQueryClient();
  const { data: costs } = useGetPebbitCosts();
  const canPay = useCanPay();
  const pressOnce = useOnePress();
  const explainShortBalance = useExplainShortBalance();
  const { handleErrorWithToast } = useApiErrorHandler();
  const cost = costs?.imageGenerationCost ?? IMAGE_GENERATION_DEFAULT_PEBBIT_COST;
  const place = getImageOrderPlace(type);

  const { mutateAsync, isPending } = useMutation({
    mutationFn: ({ options, writeKey }: Order) => postImageGeneration(options, writeKey),
    onSuccess: ({ generationId }) => onSuccess(generationId),
    onError(error) {
      if (isShortOfPebbits(error)) explainShortBalance();
      else handleErrorWithToast(error);
    },
    onSettled: () => void refreshBalances(queryClient),
  });
  const order = (images: Order) => mutateAsync(images).catch(() => {});

  // Whoever comes back waits for what they have ordered before. By its key it isn't paid again if it has just been made.
  const waitForEarlier = useEffectEvent(() => {
    const earlier = readOrders().find((each) => each.place === place && isAlone(each));
    if (earlier) void order({ options: earlier.data as ImageGenerationOptions, writeKey: earlier.writeKey });
  });
  useEffect(() => waitForEarlier(), []);

  return {
    /** Of one picture. */
    cost,
    isPending,
    state: useOrderState(place),
    order: (options: ImageGenerationOptions) =>
      void pressOnce(async () => {
        if (await canPay(cost)) await order({ options });
        else explainShortBalance();
      }),
  };
}
