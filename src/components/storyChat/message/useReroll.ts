/*
 * Checks whether a reroll can be made and either shows the obstacle as a toast or sends the
 * request through the socket action. The caller supplies the number of versions; the rest comes
 * from the message list and the input limit.
 */
import { focusForKeyboardUser } from "@/components/common/layers/focus";
import { useToast } from "@/components/common/popups/useToast";
import { useMessageLengthLimit } from "@/features/chat/roomInput";
import { MESSAGE_GROUP_MAX_LENGTH } from "@/features/storyChat/constants";
import { useEpisodeChatAction } from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useEpisodeChatSocketAction } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { useEpisodeChatMessageListActions } from "@/features/storyChat/messages";

/** Asks for another version of the newest answer, when that is possible. */
export function useReroll() {
  const toast = useToast();
  const { inputRef } = useEpisodeChatAction();
  const { getFirstUserMessage, hasOlderMessages } = useEpisodeChatMessageListActions();
  const { handleReroll } = useEpisodeChatSocketAction();
  const longestMessage = useMessageLengthLimit("episodeChat");

  // Returns the first obstacle as the text to show, or undefined when there is none.
  function findObstacle(versionCount: number): string | undefined {
    if (versionCount >= MESSAGE_GROUP_MAX_LENGTH) return "리롤 횟수를 초과했습니다";
    const question = getFirstUserMessage();
    // It may stand on an older page: then the server decides.
    if (!question && !hasOlderMessages()) return "유저 메세지가 하나라도 있어야 합니다";
    // A length equal to the limit passes: with a limit of 500, 500 characters go through and 501
    // don't.
    return question && question.content.length > longestMessage
      ? `${longestMessage}글자 이하로 입력해 주세요`
      : undefined;
  }

  return function reroll(versionCount: number) {
    const obstacle = findObstacle(versionCount);
    if (obstacle) {
      toast({ title: obstacle });
      return;
    }
    // Placed after the check, so a refused reroll leaves the focus where it was.
    focusForKeyboardUser(inputRef);
    handleReroll({
      isAutoPlay: false,
      isContinue: false,
      isRecommended: false,
      isReroll: true,
      hasPressedSituationalPrompt: false,
    });
  };
}
