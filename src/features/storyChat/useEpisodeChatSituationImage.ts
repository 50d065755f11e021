/*
 * Binds the shared image request to the open story chat. It supplies the room's id, the actions on
 * its message list and a callback that records the matching guide as seen, and passes the shared
 * hook's cost on to the caller.
 */
import { useRequestSituationImage } from "@/features/chat/situationImages";
import { useEpisodeChatDataState } from "./contexts/EpisodeChatDataContext";
import { useEpisodeChatMessageListActions } from "./messages";
import { useEpisodeChatStore } from "./preferences";
import type { ChatMessage } from "./records";

/**
 * First generation and regeneration have separate guides. The store is read at call time, and a
 * setter runs only while its flag is still unset.
 */
function markGuideAsSeen(isRegenerate: boolean) {
  const state = useEpisodeChatStore.getState();
  if (isRegenerate) {
    if (!state.hasSeenRerollSituationImageGuide) state.setHasSeenRerollSituationImageGuide();
  } else if (!state.hasSeenGenerateSituationImageGuide) state.setHasSeenGenerateSituationImageGuide();
}

/** Requests images for an answer of the open story, and returns their cost. */
export function useEpisodeChatSituationImage({ message }: { message: ChatMessage }) {
  const { chatId } = useEpisodeChatDataState();
  const list = useEpisodeChatMessageListActions();
  const { cost, requestImage } = useRequestSituationImage({
    type: "story",
    chatId,
    list,
    onRequest: markGuideAsSeen,
  });
  return {
    // Hands over the id alone, so the message as of this render isn't carried into the request.
    onPressGenerateSituationImage: () => requestImage(message._id),
    situationImageGenerationCost: cost,
  };
}
