/*
 * Hands a failed party action to the shared explainer and, when the server refused it with a 403,
 * then resets the party and the user's part in it. The explainer gets this party's announcement
 * id, model replacement, message reading and logging, so callers only pass the error.
 */
import { useExplainRefusal } from "@/features/chatEngine/answers/useExplainRefusal";
import { useLogPartyChatAction } from "@/features/partyChat/analytics/useLogPartyChatAction";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { usePatchPartyChatReplacementModel } from "@/features/partyChat/data/usePatchPartyChatReplacementModel";
import { useResetPartyChat } from "@/features/partyChat/data/useResetPartyChat";
import { useReadNewestPartyMessages } from "@/features/partyChat/messages/useReadNewestPartyMessages";

const FORBIDDEN = 403;

/** Tells why something didn't happen. What the room may not do any more it learns from the server. */
export function usePartyRefusal() {
  const { deprecateAnnouncementId, partyChatId } = usePartyChatDataState();
  const { logPressModelUnavailableModalBtn } = useLogPartyChatAction();
  const { mutateAsync: replaceModel } = usePatchPartyChatReplacementModel(partyChatId);
  const readNewestMessages = useReadNewestPartyMessages();
  const { resetPartyChat, resetUserPartyChat } = useResetPartyChat();
  const explain = useExplainRefusal({
    announcementId: deprecateAnnouncementId,
    logPressModelDialog: logPressModelUnavailableModalBtn,
    replaceModel: () => replaceModel(),
    readNewestMessages,
  });
  return (error: Parameters<typeof explain>[0]) => {
    explain(error);
    // Other failures, a 500 for example, end with their explanation and leave both records alone.
    if (error.statusCode !== FORBIDDEN) return;
    resetPartyChat();
    resetUserPartyChat();
  };
}
