/*
 * Takes an ending shown in the chat to the screen that makes a custom card for it, and keeps the
 * chat's message up to date afterwards. After the confirmation it closes the ending, schedules a
 * refetch and navigates; the other screen's callback replaces that refetch if it comes first.
 * Meanwhile polling follows a request already known, and its completion starts another refetch.
 * The loading flag stays on from the polling until the new image is there.
 */
import { useEffect, useRef, useState } from "react";
import {
  useCustomEndingCardStatusPolling,
  useGetCustomEndingCardCostInfo,
} from "@/features/collectedEndings/customCards";
import type { EndingRarity, EndingStat } from "@/features/collectedEndings/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useEndingCardGenerationDialog } from "./useEndingCardGeneration";

/** Refetches the message even if the other screen doesn't call `onCustomEndingCardRequested`. */
const REFETCH_DELAY_MS = 1000;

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
    /** The card that is being generated. */
    customEndingCardRequestId?: string;
    onClickCreateEndingImage?: () => void;
    /** Closes the display of the ending. */
    onClose: () => void;
    onRefetchMessage?: () => void;
    snapshotId: string;
    storyId: string;
    storyName: string;
  };
  isImagesLoading: boolean;
};

/** Opens the screen that generates a custom card for an ending in the chat. */
export function useCustomEndingCard({ endingCard, epilogue, generationInfo, isImagesLoading }: Options) {
  const navigation = useRootNavigation();
  const { costInfo } = useGetCustomEndingCardCostInfo();
  const { customEndingCardRequestId, onClose, onRefetchMessage, snapshotId, storyId, storyName } =
    generationInfo;
  const { imageUrl } = endingCard;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Set until the refetched message has the new image. */
  const [previousImage, setPreviousImage] = useState<{ url?: string }>();
  // Set during render, so the loading state ends without a frame that waits for an effect. If the
  // old url was "a", it stays while `imageUrl` is "a" or the images are loading, and is cleared
  // once "b" has loaded.
  if (previousImage && !isImagesLoading && imageUrl !== previousImage.url) setPreviousImage(undefined);

  const { isPolling } = useCustomEndingCardStatusPolling({
    epilogueId: epilogue.id ?? "",
    requestId: customEndingCardRequestId,
    onCompleted() {
      // The url is wrapped in an object so that an ending without an image still counts as
      // waiting: `{ url: undefined }` is set, plain undefined is not.
      setPreviousImage({ url: imageUrl });
      onRefetchMessage?.();
    },
    onFailed: onRefetchMessage,
  });
  // Drops a refetch that is still scheduled when the component unmounts.
  useEffect(() => () => clearTimeout(timer.current), []);

  const confirm = useEndingCardGenerationDialog({
    onInsufficientPebbit: onClose,
    onConfirm() {
      // Without an epilogue id there is nothing to make a card for, so the ending stays open.
      if (!epilogue.id) return;
      onClose();
      timer.current = setTimeout(() => onRefetchMessage?.(), REFETCH_DELAY_MS);
      navigation.navigate("EpisodeChatCustomEndingCardScreen", {
        baseSetId: epilogue.baseSetId ?? "",
        blurredImageUrl: endingCard.blurredImageUrl,
        content: epilogue.content ?? "",
        endingId: epilogue.baseEndingId ?? "",
        epilogueId: epilogue.id,
        imageUrl,
        // Called within the delay, this cancels the scheduled refetch, so the message is fetched
        // once and not twice.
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
    showLoadingEndingCard: isPolling || previousImage !== undefined,
  };
}
