/*
 * Wraps the paid request for a picture in a mutation and adds the explanation of a failure. The
 * request goes through `sendPaid`, and the caller's other callbacks are passed on as they are.
 * Only `onError` is taken out, to be run before the explanation.
 */
import { type UseMutationOptions, useMutation } from "@tanstack/react-query";
import { Dialog } from "@/components/common/popups/Dialog";
import { postGenerateSituationImage } from "@/features/chat/api/postGenerateSituationImage";
import type { SituationImageTarget } from "@/features/chat/records";
import { isInsufficientPebbitsError } from "@/features/wallet/balance";
import { useExplainShortBalance } from "@/features/wallet/shop";
import { usePaidRequest } from "@/services/http/retry";

type Options<Context> = Pick<
  UseMutationOptions<{ requestId: string }, Error, SituationImageTarget, Context>,
  "onSuccess" | "onError" | "onSettled" | "onMutate" | "retry"
>;

/** Requests a picture of an answer, which costs pebbits. Shows why it has failed. */
export function usePostGenerateSituationImage<Context>({ onError, ...options }: Options<Context>) {
  const sendPaid = usePaidRequest();
  const explainShortBalance = useExplainShortBalance();
  return useMutation({
    mutationFn: (target: SituationImageTarget) =>
      sendPaid(target, (request) => postGenerateSituationImage(target, request)),
    ...options,
    async onError(error, ...rest) {
      // The caller's cleanup is awaited, so what it shows is put right before a dialog opens. If
      // it throws, no explanation follows.
      await onError?.(error, ...rest);
      // A short balance gets its own explanation instead of the advice to try again later.
      if (isInsufficientPebbitsError(error)) {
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
