/*
 * Decides from the chat's state whether suggestions are shown, and which. An empty result means
 * none, while undefined entries keep places for texts to come.
 */
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import {
  isAnswering,
  useEpisodeChatSocketAction,
  useEpisodeChatSocketState,
  useEpisodeChatSocketTransientState,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { getEndingStatus } from "@/features/storyChat/endings";

const MOST = 3;
const WAITING: undefined[] = Array(MOST).fill(undefined);

/** The suggested next messages. An absent text is still being written. */
export function useRecommendations(): (string | undefined)[] {
  const { characterInfo, isAutoRecommendUserNextMessage, isGeneratingRecommendMessages } =
    useEpisodeChatDataState();
  const { streamingStatus, hasDisabledChatInput } = useEpisodeChatSocketState();
  const { lastMessage } = useEpisodeChatSocketTransientState();
  const { checkScheduledSubmitMessage } = useEpisodeChatSocketAction();
  // An ending alone doesn't hide suggestions; the input has to be disabled too.
  const isAtOpenEnding = getEndingStatus(lastMessage?.endingInfo).isEndingReached && hasDisabledChatInput;
  const isShown =
    isAutoRecommendUserNextMessage &&
    !characterInfo.isProhibited &&
    !isAnswering(streamingStatus) &&
    !checkScheduledSubmitMessage() &&
    !isAtOpenEnding;
  if (!isShown) return [];
  // While new texts are generated, the old ones are left out. A message without a list also gives
  // three waiting places, an empty list gives none, and of five texts the first three are kept.
  return isGeneratingRecommendMessages ? WAITING : (lastMessage?.dynamicChipList?.slice(0, MOST) ?? WAITING);
}
