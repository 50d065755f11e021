/*
 * Returns a function that picks the dialog for a chat mode that can't be used. The choice rests on
 * replacementChatModelId from the room's data.
 */
import { useDeprecatedChatModelDialog } from "@/features/chat/models/useDeprecatedChatModelDialog";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/useLogEpisodeChatEvent";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { usePatchChatReplacementModel } from "@/features/storyChat/room/usePatchChatReplacementModel";
import { explainUnavailableModel } from "./dialogs";

/** Tells why the room's chat mode can't be used: it was withdrawn and has a successor, or it will be back. */
export function useUnavailableMode() {
  const { chatId, deprecateAnnouncementId, replacementChatModelId } = useEpisodeChatDataState();
  const showDeprecatedChatModelDialog = useDeprecatedChatModelDialog();
  const { mutateAsync: replaceModel } = usePatchChatReplacementModel(chatId);
  const { logClickModelUnavailableModalBtn } = useLogEpisodeChatEvent();

  return function explain(chooseAnother: () => void) {
    // Without a successor the reader may choose another mode through chooseAnother. With one, that
    // callback goes unused, and confirming the dialog runs the replacement for this chat.
    if (!replacementChatModelId) return explainUnavailableModel(chooseAnother);
    showDeprecatedChatModelDialog({
      announcementId: deprecateAnnouncementId,
      logPressAction: logClickModelUnavailableModalBtn,
      onConfirm: replaceModel,
    });
  };
}
