import { useRequestSituationImage } from "@/features/chat/situationImages";
import { useEpisodeChatDataState } from "./contexts/EpisodeChatDataContext";
import { useEpisodeChatMessageListActions } from "./messages";
import { useEpisodeChatStore } from "./preferences";
import type { ChatMessage } from "./records";

function noteFirstUse(isAnother: boolean) {
  const state = useEpisodeChatStore.getState();
  if (isAnother) {
    if (!state.hasSeenRerollSituationImageGuide) state.setHasSeenRerollSituationImageGuide();
  } else if (!state.hasSeenGenerateSituationImageGuide) state.setHasSeenGenerateSituationImageGuide();
}

/** Has a picture drawn for an answer of the open story, and tells the price. */
export function useEpisodeChatSituationImage({ message }: { message: ChatMessage }) {
  const { chatId } = useEpisodeChatDataState();
  const list = useEpisodeChatMessageListActions();
  const { cost, order } = useRequestSituationImage({ type: "story", chatId, list, onOrder: noteFirstUse });
  return {
    onPressGenerateSituationImage: () => order(message._id),
    situationImageGenerationCost: cost,
  };
}
