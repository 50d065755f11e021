/*
 * Feeds the floating buttons from the room's data, input and socket state, and adds the ending
 * hint. The placement props come from the list and are passed on unchanged.
 */
import { FloatingButtonComponent } from "@/components/chat/FloatingButtons";
import type { ListButtonsProps } from "@/components/chat/RoomMessageList";
import { useEpisodeChatActionState } from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import {
  EpisodeChatStreamingStatus,
  useEpisodeChatSocketState,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { useEndingHint } from "./useEndingHint";

/** The buttons over the list. A component of their own: typing redraws them alone. */
export function MessageListButtons(place: ListButtonsProps) {
  const { chatId, characterInfo, sortOrder } = useEpisodeChatDataState();
  const { input, isInputExpanded } = useEpisodeChatActionState();
  const isReady = useEpisodeChatSocketState().streamingStatus === EpisodeChatStreamingStatus.READY;
  // The hint counts as shown only while the socket is ready and the input is collapsed. Each time
  // this turns true again with a hint present, another impression is logged.
  const hint = useEndingHint({ isButtonShown: isReady && !isInputExpanded });
  return (
    <FloatingButtonComponent
      {...place}
      isReadyToStream={isReady}
      isInputExpanded={isInputExpanded}
      hasInput={input !== ""}
      sortOrder={sortOrder}
      characterId={characterInfo.characterId}
      chatId={chatId}
      hint={hint}
    />
  );
}
