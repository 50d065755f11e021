import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useOnePress } from "@/components/common/hooks/useOnePress";
import { Dialog } from "@/components/common/popups/Dialog";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { useToast } from "@/components/common/popups/useToast";
import { postImageGeneration } from "@/features/imageGeneration/api/postImageGeneration";
import { IMAGE_GENERATION_DEFAULT_PEBBIT_COST } from "@/features/imageGeneration/constants";
import type { ImageGenerationOptions } from "@/features/imageGeneration/records";
import { isShortOfPebbits } from "@/features/wallet/isShortOfPebbits";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import { useCanPay } from "@/features/wallet/useCanPay";
import { useExplainShortBalance } from "@/features/wallet/useExplainShortBalance";
import { useGetPebbitCosts } from "@/features/wallet/useGetPebbitCosts";
import { isPassingFailure } from "@/services/http/errors";

/** Orders pictures, which costs pebbits. A refusal is explained here. */
export function useOrderImages(onSuccess: (generationId: string) => unknown) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { data: costs } = useGetPebbitCosts();
  const canPay = useCanPay();
  const pressOnce = useOnePress();
  const explainShortBalance = useExplainShortBalance();
  const { handleErrorWithToast } = useApiErrorHandler();
  const cost = costs?.imageGenerationCost ?? IMAGE_GENERATION_DEFAULT_PEBBIT_COST;

  const { mutateAsync, isPending } = useMutation({
    mutationFn: postImageGeneration,
    onSuccess({ result, isEarlier }) {
      if (isEarlier) toast({ title: "앞서 요청한 이미지예요.\n다시 누르면 새로 만들어요." });
      return onSuccess(result.generationId);
    },
    onError(error) {
      if (isShortOfPebbits(error)) explainShortBalance();
      else if (isPassingFailure(error))
        void Dialog.show({
          title: "이미지를 만들었는지 확인하지 못했어요",
          description: "라이브러리에 없으면 다시 눌러 주세요.\n그대로 누르면 한 번만 결제돼요.",
          primaryActionLabel: "확인",
        });
      else handleErrorWithToast(error);
    },
    onSettled: () => void refreshBalances(queryClient),
  });

  return {
    /** Of one picture. */
    cost,
    isPending,
    order: (options: ImageGenerationOptions) =>
      void pressOnce(async () => {
        if (await canPay(cost)) await mutateAsync(options).catch(() => {});
        else explainShortBalance();
      }),
  };
}
