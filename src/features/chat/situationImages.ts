import { createQueryKeys } from "@lukemorales/query-key-factory";
import { type UseMutationOptions, useMutation, useQueryClient } from "@tanstack/react-query";
import { Dialog } from "@/components/common/popups/Dialog";
import { useToast } from "@/components/common/popups/useToast";
import { isInsufficientPebbitsError, refreshBalances, useCanPay } from "@/features/wallet/balance";
import { useGetPebbitCosts } from "@/features/wallet/costs";
import { useExplainShortBalance } from "@/features/wallet/shop";
import { DEFAULT_COSTS } from "@/lib/prices";
import { Analytics } from "@/services/analytics/Analytics";
import { usePaidRequest } from "@/services/http/retry";
import { navigationRef } from "@/services/navigation/navigationRef";
import { useJobPolling } from "@/services/query/useJobPolling";
import { deleteSituationImage, getSituationImageStatus, postGenerateSituationImage } from "./api";
import type { SituationImage, SituationImageTarget } from "./records";

/** The request id of a picture that has been asked for, until the server gives it one. */
const PENDING_REQUEST_ID = "pending";

/** Until the price table is known. */
const GEN_IMAGE_DEFAULT_PEBBIT_COST = DEFAULT_COSTS.situationImageCost;

const situationImageQueryKeys = createQueryKeys("@situationImage", {
  getStatus: (params: Parameters<typeof getSituationImageStatus>[0]) => ({
    queryKey: [params.type, params.messageId, params.requestId],
    queryFn: () => getSituationImageStatus(params),
  }),
});

export function useSituationImageCost(): number {
  const { data: costs } = useGetPebbitCosts();
  return costs?.situationImageCost ?? GEN_IMAGE_DEFAULT_PEBBIT_COST;
}

type PostGenerateSituationImageOptions<Context> = Pick<
  UseMutationOptions<{ requestId: string }, Error, SituationImageTarget, Context>,
  "onSuccess" | "onError" | "onSettled" | "onMutate" | "retry"
>;

/** Requests a picture of an answer, which costs pebbits. Shows why it has failed. */
function usePostGenerateSituationImage<Context>({
  onError,
  ...options
}: PostGenerateSituationImageOptions<Context>) {
  const sendPaid = usePaidRequest();
  const explainShortBalance = useExplainShortBalance();
  return useMutation({
    mutationFn: (target: SituationImageTarget) =>
      sendPaid(target, (request) => postGenerateSituationImage(target, request)),
    ...options,
    async onError(error, ...rest) {
      await onError?.(error, ...rest);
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

type Illustrated = { situationImages?: SituationImage[] };

type OrderSituationImageOptions = Pick<SituationImageTarget, "chatId" | "type"> & {
  /** The room's cached messages. */
  list: {
    getMessageById: (id: string) => Illustrated | undefined;
    patchMessageById: (id: string, patch: (message: Illustrated) => Illustrated) => void;
    refetchMessageById: (id: string) => Promise<unknown>;
  };
  /** The picture is asked for; `isAnother` when the answer has one already. */
  onOrder?: (isAnother: boolean) => void;
};

const PLACEHOLDER: SituationImage = { requestId: PENDING_REQUEST_ID, status: "running" };
const isPlaceholder = ({ requestId }: SituationImage) => requestId === PENDING_REQUEST_ID;

/** Has a picture drawn for an answer of any chat, and tells the price. */
export function useRequestSituationImage({ chatId, type, list, onOrder }: OrderSituationImageOptions) {
  const queryClient = useQueryClient();
  const canPay = useCanPay();
  const explainShortBalance = useExplainShortBalance();
  const cost = useSituationImageCost();

  // Only the picture's own entry is touched: the message may have been edited meanwhile.
  const editImages = (messageId: string, edit: (images: SituationImage[]) => SituationImage[]) =>
    list.patchMessageById(messageId, ({ situationImages = [] }) => ({
      situationImages: edit(situationImages),
    }));

  const { mutate } = usePostGenerateSituationImage({
    onMutate: ({ messageId }) => editImages(messageId, (images) => [...images, PLACEHOLDER]),
    onSuccess({ requestId }, { messageId }) {
      editImages(messageId, (images) => {
        const stored = images.filter((image) => !isPlaceholder(image));
        // A reload of the list may have brought it already.
        const isKnown = stored.some((image) => image.requestId === requestId);
        return isKnown ? stored : [...stored, { requestId, status: "running" }];
      });
    },
    onError(_error, { messageId }) {
      editImages(messageId, (images) => images.filter((image) => !isPlaceholder(image)));
      // The picture may be on its way even if the answer got lost.
      list.refetchMessageById(messageId).catch(() => {});
    },
    onSettled: () => void refreshBalances(queryClient),
  });

  const getImages = (messageId: string) => list.getMessageById(messageId)?.situationImages ?? [];

  /** A refusal is explained here. */
  function mayOrder(messageId: string): boolean {
    // A second press would be paid, too.
    if (getImages(messageId).some(({ status }) => status === "running")) return false;
    if (canPay(cost)) return true;
    explainShortBalance();
    return false;
  }

  return {
    cost,
    mayOrder,
    order(messageId: string) {
      if (!mayOrder(messageId)) return;
      onOrder?.(getImages(messageId).length > 0);
      mutate({ chatId, messageId, type });
    },
  };
}

type Answer = Pick<SituationImage, "status">;

type SituationImagePollingOptions = SituationImageTarget & {
  /** The picture that is being drawn, if any. */
  runningImage?: SituationImage;
  onComplete?: (answer: Answer) => unknown;
  onFailed?: () => unknown;
};

/** Asks how far a picture is until it is ready or has failed. */
export function useSituationImagePolling({
  runningImage,
  onComplete,
  onFailed,
  ...target
}: SituationImagePollingOptions) {
  const requestId = runningImage?.requestId ?? "";
  const { data } = useJobPolling({
    query: situationImageQueryKeys.getStatus({ ...target, requestId }),
    isActive: requestId !== "" && requestId !== PENDING_REQUEST_ID,
    isOver: ({ status }) => status === "completed" || status === "failed",
    endsOnError: true,
    onEnd: (end) => (end.status === "completed" ? onComplete?.(end) : onFailed?.()),
  });
  return { runningImageStatus: data?.status };
}

type SituationImageDeleteOptions = SituationImageTarget & {
  imageId: string;
  /** The caller takes the picture out of what it shows. */
  onSuccess?: (imageId: string) => void;
  onError?: (error: Error) => void;
  onPressDelete?: () => void;
};

/** Asks before it deletes a picture: what it has cost is not given back. */
export function useSituationImageDelete({
  onSuccess,
  onError,
  onPressDelete,
  chatId,
  imageId,
  messageId,
  type,
}: SituationImageDeleteOptions) {
  const toast = useToast();
  const { mutate } = useMutation({
    mutationFn: deleteSituationImage,
    onSuccess(_answer, deleted) {
      toast({ title: "이미지가 삭제되었어요" });
      onSuccess?.(deleted.imageId);
    },
    onError,
  });

  return function requestDelete() {
    if (!chatId || !imageId || !messageId) return;
    onPressDelete?.();
    void Dialog.show({
      title: "이미지를 삭제하시겠어요?",
      description: "이미지를 삭제하면\n차감된 페빗는 환불되지 않아요",
      primaryActionLabel: "삭제",
      secondaryActionLabel: "취소",
      onPressPrimaryAction() {
        Analytics.logEvent("click_delete_confirm_btn", {
          feature_name: "real_time_image",
          screen_name: navigationRef.getCurrentRoute()?.name,
          service_detail: "situation_img_gen",
        });
        mutate({ chatId, imageId, messageId, type });
      },
    });
  };
}
