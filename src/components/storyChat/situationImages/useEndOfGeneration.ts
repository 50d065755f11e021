/*
 * Hooks a running picture up to polling and handles both ends of it. On success the picture is
 * brought in first, then logged, and the mark for new collected images is refreshed. On failure
 * the reader is told at once, the message in the list is patched locally, and the balances and the
 * picture are fetched again. The polling itself is left to useSituationImagePolling.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useToast } from "@/components/common/popups/useToast";
import type { SituationImage } from "@/features/chat/records";
import { useSituationImagePolling } from "@/features/chat/situationImages/useSituationImagePolling";
import { invalidateStoryCollectedImagesNewStatus } from "@/features/collectedImages/invalidateStoryCollectedImagesNewStatus";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/useLogEpisodeChatEvent";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeChatMessageListActions } from "@/features/storyChat/messages/useEpisodeChatMessageListActions";
import type { ChatMessage } from "@/features/storyChat/records";
import { refreshBalances } from "@/features/wallet/refreshBalances";

/**
 * The message supplies the id and the pictures, and runningImage is undefined while nothing is
 * being drawn. pebbitCost is used here just for the log.
 */
type Options = {
  message: ChatMessage;
  runningImage?: SituationImage;
  pebbitCost: number;
  /** Shows what the server has made. */
  updateCurrentImage: () => Promise<void>;
};

/** Follows a picture that is being drawn, and tells how it ended. */
export function useEndOfGeneration({ message, runningImage, pebbitCost, updateCurrentImage }: Options) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { chatId, characterInfo } = useEpisodeChatDataState();
  const { patchMessageById } = useEpisodeChatMessageListActions();
  const { logGenerateSituationImageDone, logGenerateSituationImageFail } = useLogEpisodeChatEvent();
  const { _id: messageId, situationImages = [] } = message;
  const requestId = runningImage?.requestId ?? "";

  // Shared by both logs. One picture in the message counts as a first drawing, while two or more
  // count as a regenerate.
  const event = {
    messageId,
    isRegenerate: situationImages.length > 1,
    situationImagesCount: situationImages.length,
    pebbitCost,
  };

  return useSituationImagePolling({
    chatId,
    messageId,
    type: "story",
    runningImage,
    async onComplete() {
      // Without the picture itself nothing has ended for the reader.
      await updateCurrentImage();
      logGenerateSituationImageDone(event);
      // Not awaited, as the picture is already on screen and the mark may follow later.
      void invalidateStoryCollectedImagesNewStatus(queryClient, characterInfo.characterId);
    },
    onFailed() {
      toast({ title: "이미지 생성에 실패했어요.\n페빗는 차감되지 않아요" });
      logGenerateSituationImageFail(event);
      // Marks just the picture with the polled requestId and copies it instead of changing it in
      // place; the other pictures keep their status. The list then shows the failure without
      // waiting for the server.
      patchMessageById(messageId, ({ situationImages: images = [] }) => ({
        situationImages: images.map((image) =>
          image.requestId === requestId ? { ...image, status: "failed" } : image,
        ),
      }));
      void refreshBalances(queryClient);
      // A rejection is dropped on purpose: the toast and the patched status already tell the
      // reader that the drawing failed.
      updateCurrentImage().catch(() => {});
    },
  });
}
