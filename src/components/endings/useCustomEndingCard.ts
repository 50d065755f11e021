import { useEffect, useRef, useState } from "react";
import {
  useCustomEndingCardStatusPolling,
  useGetCustomEndingCardCostInfo,
} from "@/features/collectedEndings/customCards";
import type { EndingRarity, EndingStat } from "@/features/collectedEndings/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useEndingCardGenerationDialog } from "./useEndingCardGeneration";

/** The message is read again after this, should the other screen not tell of its order. */
const PATIENCE_MS = 1000;

type Options = {
  endingCard: {
    imageUrl?: string;
    blurredImageUrl?: string;
    rarity?: { value?: EndingRarity; imageUrl?: string };
    rank?: { imageUrl?: string };
    stats?: EndingStat[];
  };
  epilogue: { id?: string; baseSetId?: string; baseEndingId?: string; title?: string; content?: string };
  generationInfo: {
    /** A card that is being made. */
    customEndingCardRequestId?: string;
    onClickCreateEndingImage?: () => void;
    /** Closes the view that holds the control. */
    onClose: () => void;
    /** Reads the message with the ending anew. */
    onRefetchMessage?: () => void;
    snapshotId: string;
    storyId: string;
    storyName: string;
  };
  isImagesLoading: boolean;
};

/** The way from an ending in the chat to a card of the reader's own. */
export function useCustomEndingCard({ endingCard, epilogue, generationInfo, isImagesLoading }: Options) {
  const navigation = useRootNavigation();
  const { costInfo } = useGetCustomEndingCardCostInfo();
  const { customEndingCardRequestId, onClose, onRefetchMessage, snapshotId, storyId, storyName } =
    generationInfo;
  const { imageUrl } = endingCard;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** The picture that stood there when the new one was finished. */
  const [oldImage, setOldImage] = useState<{ url?: string }>();
  if (oldImage && !isImagesLoading && imageUrl !== oldImage.url) setOldImage(undefined);

  const { isPolling } = useCustomEndingCardStatusPolling({
    epilogueId: epilogue.id ?? "",
    requestId: customEndingCardRequestId,
    onCompleted() {
      setOldImage({ url: imageUrl });
      onRefetchMessage?.();
    },
    onFailed: onRefetchMessage,
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  const confirm = useEndingCardGenerationDialog({
    onInsufficientPebbit: onClose,
    onConfirm() {
      if (!epilogue.id) return;
      onClose();
      timer.current = setTimeout(() => onRefetchMessage?.(), PATIENCE_MS);
      navigation.navigate("EpisodeChatCustomEndingCardScreen", {
        baseSetId: epilogue.baseSetId ?? "",
        blurredImageUrl: endingCard.blurredImageUrl,
        content: epilogue.content ?? "",
        endingId: epilogue.baseEndingId ?? "",
        epilogueId: epilogue.id,
        imageUrl,
        onCustomEndingCardRequested() {
          clearTimeout(timer.current);
          onRefetchMessage?.();
        },
        rankImageUrl: endingCard.rank?.imageUrl,
        rarity: endingCard.rarity?.value,
        rarityImageUrl: endingCard.rarity?.imageUrl,
        snapshotId,
        stats: endingCard.stats,
        storyId,
        storyName,
        title: epilogue.title ?? "",
      });
    },
  });

  return {
    costInfo,
    handlePressCustomEndingCard() {
      generationInfo.onClickCreateEndingImage?.();
      confirm();
    },
    showLoadingEndingCard: isPolling || oldImage !== undefined,
  };
}
