/*
 * Gathers the pictures of one chat turn and the actions on them into a single object for the view
 * that draws them. The list comes from the message in context, and the picture to show is worked
 * out on each render from that list and a local choice. One refresh, which drops the choice and
 * reads the message again, runs after a deletion and is also handed to the hook that watches for
 * the end of a generation.
 */
import { useState } from "react";
import { SituationImageGalleryBottomSheet } from "@/components/chat/SituationImageGalleryBottomSheet";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import type { SituationImage } from "@/features/chat/records";
import { useImageDownload } from "@/features/chat/situationImages/useImageDownload";
import { useSituationImageDelete } from "@/features/chat/situationImages/useSituationImageDelete";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/useLogEpisodeChatEvent";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeChatMessageState } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { useEpisodeChatMessageListActions } from "@/features/storyChat/messages/useEpisodeChatMessageListActions";
import { useEpisodeChatSituationImage } from "@/features/storyChat/situationImages/useEpisodeChatSituationImage";
import { useEndOfGeneration } from "./useEndOfGeneration";
import { useReloadMessage } from "./useReloadMessage";

/**
 * The status is part of the key, so the same picture counts as new once it goes from "running" to
 * "completed". Without a picture the key is undefined.
 */
const getKey = (image?: SituationImage) => image && `${image.requestId} ${image.imageId} ${image.status}`;

/** The pictures of the turn on screen: which one is shown, and what can be done with it. */
export function useEpisodeSituationImageActions() {
  const { show } = useCustomScreenTrueSheet();
  const { chatId } = useEpisodeChatDataState();
  const { message } = useEpisodeChatMessageState();
  const { _id: messageId, situationImages: images = [] } = message;
  const { patchMessageById } = useEpisodeChatMessageListActions();
  const { downloadImage } = useImageDownload();
  const reloadMessage = useReloadMessage(messageId);
  const { logClickRegenerateSituationImage, logClickDownloadSituationImage } = useLogEpisodeChatEvent();
  const { onPressGenerateSituationImage, situationImageGenerationCost: pebbitCost } =
    useEpisodeChatSituationImage({ message });

  const newest = images.at(-1);
  const successImages = images.filter(({ status }) => status === "completed");
  const runningImage = images.find(({ status }) => status === "running");

  // A choice holds until there is something newer to see.
  const [choice, setChoice] = useState<{ image: SituationImage; newestKey?: string }>();
  // A picture chosen while B is newest holds as long as B's key stays the same. When C starts, the
  // newest key differs, the choice is ignored and C is shown. With no choice and an empty list
  // both sides are undefined and match, but the missing choice still falls through to `newest`.
  const isChoiceValid = choice?.newestKey === getKey(newest);
  const currentImage = (isChoiceValid && choice?.image) || newest;
  const handleImageSelect = (image: SituationImage) => setChoice({ image, newestKey: getKey(newest) });

  // The choice goes first, so the newest picture shows even while the message is being read. A
  // failed read rejects, and the caller has to handle it.
  async function updateCurrentImage() {
    setChoice(undefined);
    await reloadMessage();
  }

  const { runningImageStatus } = useEndOfGeneration({
    message,
    runningImage,
    pebbitCost,
    updateCurrentImage,
  });

  const handleDelete = useSituationImageDelete({
    chatId,
    messageId,
    imageId: currentImage?.imageId ?? "",
    type: "story",
    // The id is taken from the callback and not from `currentImage`, which may be another picture
    // by the time the deletion succeeds.
    onSuccess(imageId) {
      patchMessageById(messageId, ({ situationImages = [] }) => ({
        situationImages: situationImages.filter((image) => image.imageId !== imageId),
      }));
      // A failure leaves what is cached.
      updateCurrentImage().catch(() => {});
    },
  });

  return {
    currentImage,
    images,
    successImages,
    runningImage,
    runningImageStatus,
    handleImageSelect,
    updateCurrentImage,
    handleDelete,
    handleRegenerate() {
      // Counts every picture in the list, running and failed ones included, before the new request
      // is made.
      logClickRegenerateSituationImage({
        isRegenerate: true,
        messageId,
        pebbitCost,
        situationImagesCount: images.length,
      });
      onPressGenerateSituationImage();
    },
    handleDownload() {
      logClickDownloadSituationImage();
      // A picture without a URL is logged as a click but starts no download.
      if (currentImage?.imageUrl) void downloadImage(currentImage.imageUrl, "png");
    },
    // The element is built at the press, so its props hold the pictures of that moment. Only
    // completed ones are offered.
    handleOpenLibrary: () =>
      void show({
        Component: (
          <SituationImageGalleryBottomSheet
            successImages={successImages}
            currentImage={currentImage}
            onPressImage={handleImageSelect}
          />
        ),
        trueSheetProps: { detents: ["auto", 0.75], accessibilityLabel: "상황별 이미지" },
      }),
  };
}
