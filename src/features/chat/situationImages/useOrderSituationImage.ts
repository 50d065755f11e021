import { useQueryClient } from "@tanstack/react-query";
import type { SituationImage, SituationImageTarget } from "@/features/chat/records";
import { refreshBalances, useCanPay } from "@/features/wallet/balance";
import { useExplainShortBalance } from "@/features/wallet/shop";
import { PENDING_REQUEST_ID } from "./constants";
import { usePostGenerateSituationImage } from "./usePostGenerateSituationImage";
import { useSituationImageCost } from "./useSituationImageCost";

type Illustrated = { situationImages?: SituationImage[] };

type Options = Pick<SituationImageTarget, "chatId" | "type"> & {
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
export function useOrderSituationImage({ chatId, type, list, onOrder }: Options) {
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
