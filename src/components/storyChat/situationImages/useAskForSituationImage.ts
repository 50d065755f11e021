/*
 * Gives a press handler that passes the logging and the generation to confirm as one callback, so
 * the two run together or not at all. The same cost goes to the confirmation and the log.
 */
import { useConfirmSituationImage } from "@/components/chat/situationImages/useSituationImageActions";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/roomEvents";
import { useEpisodeChatMessageState } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { useEpisodeChatSituationImage } from "@/features/storyChat/useEpisodeChatSituationImage";

/** Has a picture of the shown answer drawn, once the reader knows the price. */
export function useAskForSituationImage() {
  const { message } = useEpisodeChatMessageState();
  const { onPressGenerateSituationImage, situationImageGenerationCost: cost } = useEpisodeChatSituationImage({
    message,
  });
  const { logClickGenerateSituationImage } = useLogEpisodeChatEvent();
  const confirm = useConfirmSituationImage({ cost, dismissal: "situationImage" });
  return () =>
    confirm(() => {
      // No list of pictures compares as false here, so a first picture counts as new and one
      // existing picture is enough for a regenerate.
      logClickGenerateSituationImage({
        message,
        isRegenerate: message.situationImages?.length > 0,
        pebbitCost: cost,
      });
      onPressGenerateSituationImage();
    });
}
