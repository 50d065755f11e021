/*
 * Generates, tracks and deletes the images that belong to chat answers. A request first puts a
 * placeholder into the cached message, and the server's request id then replaces it. The polling
 * hook ignores the placeholder's id and starts with a real one, until the image is completed or
 * has failed. The message cache is thus the shared state: its running images also block a second
 * paid request for the same answer. Deleting is separate and needs only the ids of a stored image.
 */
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

/** The request id until the server returns one. */
const PENDING_REQUEST_ID = "pending";

/** Used until the costs are loaded. */
const GEN_IMAGE_DEFAULT_PEBBIT_COST = DEFAULT_COSTS.situationImageCost;

/**
 * The request id is part of the key, so a regenerated image gets its own cache entry and doesn't
 * start with the finished status of the previous one.
 */
const situationImageQueryKeys = createQueryKeys("@situationImage", {
  getStatus: (params: Parameters<typeof getSituationImageStatus>[0]) => ({
    queryKey: [params.type, params.messageId, params.requestId],
    queryFn: () => getSituationImageStatus(params),
  }),
});

export function useSituationImageCost(): number {
  const { data: costs } = useGetPebbitCosts();
  // `??` keeps a loaded cost of 0; only a missing cost falls back to the default.
  return costs?.situationImageCost ?? GEN_IMAGE_DEFAULT_PEBBIT_COST;
}

type GenerateOptions<Context> = Pick<
  UseMutationOptions<{ requestId: string }, Error, SituationImageTarget, Context>,
  "onSuccess" | "onError" | "onSettled" | "onMutate" | "retry"
>;

/** Generates an image for an answer, which costs pebbits. Shows errors. */
function usePostGenerateSituationImage<Context>({ onError, ...options }: GenerateOptions<Context>) {
  const sendPaid = usePaidRequest();
  const explainShortBalance = useExplainShortBalance();
  return useMutation({
    mutationFn: (target: SituationImageTarget) =>
      sendPaid(target, (request) => postGenerateSituationImage(target, request)),
    ...options,
    // Stands after `...options` and wraps the caller's handler, which is awaited first so that its
    // cleanup is done before a message appears. A short balance gets its own explanation instead
    // of the general dialog.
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

type MessageWithImages = { situationImages?: SituationImage[] };

type RequestOptions = Pick<SituationImageTarget, "chatId" | "type"> & {
  /** The room's cached messages. */
  list: {
    getMessageById: (id: string) => MessageWithImages | undefined;
    patchMessageById: (id: string, patch: (message: MessageWithImages) => MessageWithImages) => void;
    refetchMessageById: (id: string) => Promise<unknown>;
  };
  /** `isRegenerate`: the answer already has an image. */
  onRequest?: (isRegenerate: boolean) => void;
};

/**
 * Its status is "running", so `checkCanRequest` refuses another request for the answer even before
 * the server has responded.
 */
const PLACEHOLDER: SituationImage = { requestId: PENDING_REQUEST_ID, status: "running" };
const isPlaceholder = ({ requestId }: SituationImage) => requestId === PENDING_REQUEST_ID;

/** Requests images for the answers of a room, and returns their cost. */
export function useRequestSituationImage({ chatId, type, list, onRequest }: RequestOptions) {
  const queryClient = useQueryClient();
  const canPay = useCanPay();
  const explainShortBalance = useExplainShortBalance();
  const cost = useSituationImageCost();

  // Edits the images only: the message may have changed during the request.
  const editImages = (messageId: string, edit: (images: SituationImage[]) => SituationImage[]) =>
    list.patchMessageById(messageId, ({ situationImages = [] }) => ({
      situationImages: edit(situationImages),
    }));

  const { mutate } = usePostGenerateSituationImage({
    // The answer shows an image in progress without waiting for the server.
    onMutate: ({ messageId }) => editImages(messageId, (images) => [...images, PLACEHOLDER]),
    // Replaces the placeholder with the real request. For example, [A, placeholder] becomes [A, r1
    // running]. If a refetch has already brought r1, its entry is kept as it is, because its
    // status may be newer than "running", and no duplicate is added.
    onSuccess({ requestId }, { messageId }) {
      editImages(messageId, (images) => {
        const stored = images.filter((image) => !isPlaceholder(image));
        // A refetch may have added it already.
        const isKnown = stored.some((image) => image.requestId === requestId);
        return isKnown ? stored : [...stored, { requestId, status: "running" }];
      });
    },
    onError(_error, { messageId }) {
      editImages(messageId, (images) => images.filter((image) => !isPlaceholder(image)));
      // The server may have accepted the request although its response was lost.
      list.refetchMessageById(messageId).catch(() => {});
    },
    // Runs after failures too, since a request whose response was lost may still have been
    // charged.
    onSettled: () => void refreshBalances(queryClient),
  });

  // An unknown message and a message without images both give an empty list.
  const getImages = (messageId: string) => list.getMessageById(messageId)?.situationImages ?? [];

  /** Opens the store when the balance is too low. */
  function checkCanRequest(messageId: string): boolean {
    // A second request would cost again.
    if (getImages(messageId).some(({ status }) => status === "running")) return false;
    // The balance is checked last, so an answer with a running image never leads to the store.
    if (canPay(cost)) return true;
    explainShortBalance();
    return false;
  }

  return {
    cost,
    checkCanRequest,
    requestImage(messageId: string) {
      if (!checkCanRequest(messageId)) return;
      // The images are counted before `mutate`, whose placeholder would make a first request look
      // like a regeneration. Failed images count as well.
      onRequest?.(getImages(messageId).length > 0);
      mutate({ chatId, messageId, type });
    },
  };
}

type ImageStatus = Pick<SituationImage, "status">;

type PollingOptions = SituationImageTarget & {
  /** The image in progress, if any. */
  runningImage?: SituationImage;
  onComplete?: (image: ImageStatus) => unknown;
  onFailed?: () => unknown;
};

/** Polls an image until it is completed or has failed. */
export function useSituationImagePolling({ runningImage, onComplete, onFailed, ...target }: PollingOptions) {
  // Without an image in progress the id is empty. The hook still runs then, as hooks must, but
  // `isActive` is false for an empty id and for the placeholder's.
  const requestId = runningImage?.requestId ?? "";
  const { data } = useJobPolling({
    query: situationImageQueryKeys.getStatus({ ...target, requestId }),
    isActive: requestId !== "" && requestId !== PENDING_REQUEST_ID,
    isOver: ({ status }) => status === "completed" || status === "failed",
    endsOnError: true,
    // An end with any status other than "completed" goes to `onFailed`.
    onEnd: (end) => (end.status === "completed" ? onComplete?.(end) : onFailed?.()),
  });
  // Undefined until a first status has arrived.
  return { runningImageStatus: data?.status };
}

type DeleteOptions = SituationImageTarget & {
  imageId: string;
  /** Removes the image from the screen. */
  onSuccess?: (imageId: string) => void;
  onError?: (error: Error) => void;
  onPressDelete?: () => void;
};

/** Deletes an image after a confirmation. */
export function useSituationImageDelete({
  onSuccess,
  onError,
  onPressDelete,
  chatId,
  imageId,
  messageId,
  type,
}: DeleteOptions) {
  const toast = useToast();
  const { mutate } = useMutation({
    mutationFn: deleteSituationImage,
    // `deleted` contains the variables given to `mutate`, so the callback gets the id of the image
    // that was really deleted, even if the hook has since rendered with another one.
    onSuccess(_response, deleted) {
      toast({ title: "이미지가 삭제되었어요" });
      onSuccess?.(deleted.imageId);
    },
    onError,
  });

  return function requestDelete() {
    // With an empty id there is nothing to delete, so not even the confirmation opens.
    if (!chatId || !imageId || !messageId) return;
    // Runs when the dialog is requested, so also when the user then cancels.
    onPressDelete?.();
    void Dialog.show({
      title: "이미지를 삭제하시겠어요?",
      description: "이미지를 삭제하면\n차감된 페빗는 환불되지 않아요",
      primaryActionLabel: "삭제",
      secondaryActionLabel: "취소",
      // The deletion is logged and sent only from here, after the user has confirmed.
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
