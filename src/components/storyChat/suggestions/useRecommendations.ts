import { getEndingStatus } from "@/features/chat/api/getEndingStatus";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import {
  useEpisodeChatSocketAction,
  useEpisodeChatSocketState,
  useEpisodeChatSocketTransientState,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { EpisodeChatStreamingStatus } from "@/features/storyChat/enums";

const MOST = 3;
const WAITING: undefined[] = Array(MOST).fill(undefined);

/** The suggested next messages; an absent one is still being written. */
export function useRecommendations(): (string | undefined)[] {
  const { isAutoRecommendUserNextMessage, isGeneratingRecommendMessages } = useEpisodeChatDataState();
  const { streamingStatus, hasDisabledChatInput } = useEpisodeChatSocketState();
  const { lastMessage } = useEpisodeChatSocketTransientState();
  const { checkScheduledSubmitMessage } = useEpisodeChatSocketAction();
  const isAtOpenEnding = getEndingStatus(lastMessage?.endingInfo).isEndingReached && hasDisabledChatInput;
  const isShown =
    isAutoRecommendUserNextMessage &&
    streamingStatus === EpisodeChatStreamingStatus.READY &&
    !checkScheduledSubmitMessage() &&
    !isAtOpenEnding;
  if (!isShown) return [];
  if (isGeneratingRecommendMessages) return WAITING;
  return lastMessage?.dynamicChipList?.slice(0, MOST) ?? [];
}
