/*
 * Flips the room's suggestion switch in the query cache first, then saves it on the server, and
 * when switching on makes sure that the newest answer has suggestions. A failure on the way puts
 * the cached switch back. The debounced press handler guards the whole run with a ref and frames
 * it with the generating flag.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useRef } from "react";
import { useDebouncedCallback } from "@/components/common/hooks/callbacks";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { useLogEpisodeChatEvent } from "./analytics/roomEvents";
import { getChatMessageList } from "./api";
import { useEpisodeChatDataAction, useEpisodeChatDataState } from "./contexts/EpisodeChatDataContext";
import { useEpisodeChatMessageListActions } from "./messages";
import { chatQueryKeys } from "./queries";
import { usePatchEpisodeChat } from "./roomMutations";

const NO_SUGGESTIONS = "추천 답변 생성에 실패했어요.\n새 채팅을 보내주세요.";

/** Switches the suggested answers on and off. */
export function useGenerateRecommendation() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { chatId, isAutoRecommendUserNextMessage } = useEpisodeChatDataState();
  const { setIsGeneratingRecommendMessages } = useEpisodeChatDataAction();
  const { getFirstChatMessage, updateDynamicChipListById } = useEpisodeChatMessageListActions();
  const { logClickGenerateRecommendAnswer } = useLogEpisodeChatEvent();
  const { mutateAsync: patchRoom, isPending } = usePatchEpisodeChat();
  // isPending changes only with a render and covers the patch alone; this ref blocks a second
  // press at once and until the suggestions are fetched too.
  const isToggling = useRef(false);

  // A room that isn't cached stays uncached, since an undefined result writes nothing.
  const optimisticToggle = (isOn: boolean) =>
    queryClient.setQueryData(
      chatQueryKeys.getChatRoomInfoV2(chatId).queryKey,
      (room) => room && { ...room, isAutoRecommendUserNextMessage: isOn },
    );

  /** The newest answer may have no suggestions yet. */
  async function fetchSuggestions() {
    // Suggestions already in the cached list spare the request.
    if (getFirstChatMessage()?.dynamicChipList?.length) return;
    const { messages } = await getChatMessageList({ chatId, limit: 1 }).catch((error) => {
      handleErrorWithToast(error);
      // The toast has been shown; rethrowing leads toggle into its catch.
      throw error;
    });
    const [newest] = messages;
    // An answer without suggestions is no error: the toast appears and the switch stays on.
    if (newest?.dynamicChipList?.length) updateDynamicChipListById(newest._id, newest.dynamicChipList);
    else toast({ title: NO_SUGGESTIONS });
  }

  async function toggle() {
    // Fixed before the cache changes, so that the catch restores the former value even if a render
    // comes between.
    const isOn = !isAutoRecommendUserNextMessage;
    optimisticToggle(isOn);
    setIsGeneratingRecommendMessages(true);
    try {
      await patchRoom({ params: { chatId, isAutoRecommendUserNextMessage: isOn } });
      if (isOn) await fetchSuggestions();
    } catch {
      optimisticToggle(!isOn);
    }
  }

  const onPressToggleRecommendation = useDebouncedCallback(async () => {
    if (isPending || isToggling.current) return;
    isToggling.current = true;
    logClickGenerateRecommendAnswer();
    await toggle();
    // toggle catches failed requests itself, so the lock and the flag are released after a failure
    // as well.
    isToggling.current = false;
    setIsGeneratingRecommendMessages(false);
  });

  return { onPressToggleRecommendation };
}
