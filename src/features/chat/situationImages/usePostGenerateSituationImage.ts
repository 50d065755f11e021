import { type UseMutationOptions, useMutation } from "@tanstack/react-query";
import { Dialog } from "@/components/common/popups/Dialog";
import { postGenerateSituationImage } from "@/features/chat/api/postGenerateSituationImage";
import type { SituationImageTarget } from "@/features/chat/records";
import { isShortOfPebbits } from "@/features/wallet/isShortOfPebbits";
import { useExplainShortBalance } from "@/features/wallet/useExplainShortBalance";
import { NetworkError } from "@/services/http/NetworkError";

type Options<Context> = Pick<
  UseMutationOptions<{ requestId: string }, Error, SituationImageTarget, Context>,
  "onSuccess" | "onError" | "onSettled" | "onMutate" | "retry"
> & {
  /** Nobody knows yet whether it is drawn. */
  onLate?: (image: SituationImageTarget) => void;
};

/** Asks for a picture of an answer, which costs pebbits. A refusal is explained here. */
export function usePostGenerateSituationImage<Context>({ onError, onLate, ...options }: Options<Context>) {
  const explainShortBalance = useExplainShortBalance();
  return useMutation({
    mutationFn: (image: SituationImageTarget) => postGenerateSituationImage(image, () => onLate?.(image)),
    ...options,
    async onError(error, ...rest) {
      await onError?.(error, ...rest);
      if (isShortOfPebbits(error)) {
        explainShortBalance();
        return;
      }
      if (!(error instanceof NetworkError)) return;
      void Dialog.show({
        title: "이미지 생성에 실패했어요",
        description: "잠시 후 다시 시도해주세요",
        primaryActionLabel: "확인",
      });
    },
  });
}
