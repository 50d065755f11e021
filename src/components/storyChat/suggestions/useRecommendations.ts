import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import {
  useEpisodeChatSocketAction,
  useEpisodeChatSocketState,
  useEpisodeChatSocketTransientState,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { EpisodeChatStreamingStatus } from "@/features/storyChat/enums";
import { getEndingStatus } from "@/features/storyRooms/api/getEndingStatus";

import { useIsAnswerAtRest } from "./useIsAnswerAtRest";

const { READY, DISCONNECTED } = EpisodeChatStreamingStatus;
const MOST = 3;
const WAITING: undefined[] = Array(MOST).fill(undefined);

type Recommendations = {
  /** An absent text is still being written. */
  slots: (string | undefined)[];
  /** While the room isn't reached they only keep their place: the text above must not move when they come. */
  isShown: boolean;
};

/** The suggested next messages. */
export function useRecommendations(): Recommendations {
  const { isAutoRecommendUserNextMessage, isGeneratingRecommendMessages } = useEpisodeChatDataState();
  const { streamingStatus, hasDisabledChatInput } = useEpisodeChatSocketState();
  const { lastMessage } = useEpisodeChatSocketTransientState();
  const { checkScheduledSubmitMessage } = useEpisodeChatSocketAction();
  const isAtOpenEnding = getEndingStatus(lastMessage?.endingInfo).isEndingReached && hasDisabledChatInput;
  const isAtRest = useIsAnswerAtRest();
  const isShown = streamingStatus === READY;
  const hasPlace =
    isAutoRecommendUserNextMessage &&
    isAtRest &&
    (isShown || streamingStatus === DISCONNECTED) &&
    !checkScheduledSubmitMessage() &&
    !isAtOpenEnding;
  if (!hasPlace) return { slots: [], isShown };
  return {
    slots: isGeneratingRecommendMessages ? WAITING : (lastMessage?.dynamicChipList?.slice(0, MOST) ?? []),
    isShown,
  };
}
