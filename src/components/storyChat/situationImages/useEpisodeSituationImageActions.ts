/*
 * Binds the shared useSituationImageActions to a story room: it supplies the message, the list
 * actions and what happens on a press or at the end of a drawing. Data comes from the contexts of
 * the room and of the message, so the hook has to run below both. The callbacks add what is
 * particular to stories, which is their logs, the toast and the refresh of the collected images.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useSituationImageActions } from "@/components/chat/situationImages/useSituationImageActions";
import { useToast } from "@/components/common/popups/useToast";
import { invalidateStoryCollectedImagesNewStatus } from "@/features/collectedImages/queries";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/roomEvents";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeChatMessageState } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { useEpisodeChatMessageListActions } from "@/features/storyChat/messages";
import { useEpisodeChatSituationImage } from "@/features/storyChat/useEpisodeChatSituationImage";

/** The pictures of the turn on screen. */
export function useEpisodeSituationImageActions() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { chatId, characterInfo } = useEpisodeChatDataState();
  const { message } = useEpisodeChatMessageState();
  const { _id: messageId, situationImages: images = [] } = message;
  const list = useEpisodeChatMessageListActions();
  const log = useLogEpisodeChatEvent();
  const { onPressGenerateSituationImage, situationImageGenerationCost: pebbitCost } =
    useEpisodeChatSituationImage({ message });
  // Common to the click and the end logs, so the count and the cost are built in one place.
  const event = { messageId, situationImagesCount: images.length, pebbitCost };
  // At the end, isRegenerate follows from the count: 1 picture gives false, 2 give true. The click
  // below sets it to true outright, since it comes from the regenerate control.
  const endEvent = { ...event, isRegenerate: images.length > 1 };

  return useSituationImageActions({
    type: "story",
    chatId,
    message,
    list,
    onPressRegenerate() {
      log.logClickRegenerateSituationImage({ ...event, isRegenerate: true });
      onPressGenerateSituationImage();
    },
    onPressDownload: log.logClickDownloadSituationImage,
    // Logs the result, then has the mark for new collected images fetched again without waiting
    // for it.
    onDone() {
      log.logGenerateSituationImageDone(endEvent);
      void invalidateStoryCollectedImagesNewStatus(queryClient, characterInfo.characterId);
    },
    onFailed() {
      toast({ title: "이미지 생성에 실패했어요.\n페빗는 차감되지 않아요" });
      log.logGenerateSituationImageFail(endEvent);
    },
  });
}
