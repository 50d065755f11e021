import { episodeChatDraftKey } from "@/features/chat/drafts/draftKeys";
import { useChatInputDraftStore } from "@/features/chat/drafts/useChatInputDraftStore";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeChatSocketState } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { EpisodeChatStreamingStatus } from "@/features/storyChat/enums";

const { LOADING, DISCONNECTED } = EpisodeChatStreamingStatus;

/** The next turn is on its way. After a cut line it still is, until the fate of the sent message is known. */
export function useIsNextComing(): boolean {
  const { chatId } = useEpisodeChatDataState();
  const { streamingStatus } = useEpisodeChatSocketState();
  const hasSent = useChatInputDraftStore(({ drafts }) =>
    Boolean(drafts[episodeChatDraftKey(chatId)]?.pending),
  );
  return streamingStatus === LOADING || (streamingStatus === DISCONNECTED && hasSent);
}
