import { useToast } from "@/components/common/popups/useToast";
import { ChatMessageListSortOrder } from "@/features/chat/enums";
import { useMessageLengthLimit } from "@/features/chat/useMessageLengthLimit";
import { MESSAGE_GROUP_MAX_LENGTH } from "@/features/storyChat/constants";
import {
  useEpisodeChatDataAction,
  useEpisodeChatDataState,
} from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeChatSocketAction } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { useEpisodeChatMessageListActions } from "@/features/storyChat/messages/useEpisodeChatMessageListActions";

/** Asks for another version of the newest answer, when that is possible. */
export function useReroll() {
  const toast = useToast();
  const { getFirstUserMessage } = useEpisodeChatMessageListActions();
  const { sortOrder } = useEpisodeChatDataState();
  const { setSortOrder } = useEpisodeChatDataAction();
  const { handleReroll, setScheduledSubmitMessage } = useEpisodeChatSocketAction();
  const longestMessage = useMessageLengthLimit("episodeChat");

  function findObstacle(versionCount: number): string | undefined {
    if (versionCount >= MESSAGE_GROUP_MAX_LENGTH) return "리롤 횟수를 초과했습니다";
    const question = getFirstUserMessage();
    if (!question) return "유저 메세지가 하나라도 있어야 합니다";
    return question.content.length > longestMessage
      ? `${longestMessage}글자 이하로 입력해 주세요`
      : undefined;
  }

  return function reroll(versionCount: number) {
    const obstacle = findObstacle(versionCount);
    if (obstacle) {
      toast({ title: obstacle });
      return;
    }
    const request = {
      isAutoPlay: false,
      isContinue: false,
      isRecommended: false,
      isReroll: true,
      hasPressedSituationalPrompt: false,
    };
    if (sortOrder === ChatMessageListSortOrder.DESC) handleReroll(request);
    else {
      setScheduledSubmitMessage(request);
      setSortOrder(ChatMessageListSortOrder.DESC);
    }
  };
}
