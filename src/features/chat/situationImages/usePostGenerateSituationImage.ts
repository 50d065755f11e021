import { type UseMutationOptions, useMutation } from "@tanstack/react-query";
import { Dialog } from "@/components/common/popups/Dialog";
import {
  postGenerateSituationImage,
  type SituationImageOrder,
} from "@/features/chat/api/postGenerateSituationImage";
import { isShortOfPebbits } from "@/features/wallet/isShortOfPebbits";
import { useExplainShortBalance } from "@/features/wallet/useExplainShortBalance";

type Options<Context> = Pick<
  UseMutationOptions<{ requestId: string }, Error, SituationImageOrder, Context>,
  "onSuccess" | "onError" | "onSettled" | "onMutate" | "retry"
>;

/** Tells what is being asked for right now. */
export const GENERATE_SITUATION_IMAGE = ["generateSituationImage"];

/** Asks for a picture of an answer, which costs pebbits. A refusal is explained here. */
export function usePostGenerateSituationImage<Context>({ onError, ...options }: Options<Context>) {
  const explainShortBalance = useExplainShortBalance();
  return useMutation({
    mutationKey: GENERATE_SITUATION_IMAGE,
    mutationFn: postGenerateSituationImage,
    ...options,
    async onError(error, ...rest) {
      await onError?.(error, ...rest);
      if (isShortOfPebbits(error)) {
        explainShortBalance();
        return;
      }
      void Dialog.show({
        title: "이미지 생성에 실패했어요",
        description: "잠시 후 다시 시도해주세요",
        primaryActionLabel: "확인",
      });
    },
  });
}
