import { DeletedRoomView } from "@/components/chat/input/DeletedRoomView";
import { episodeChatDraftKey } from "@/features/chat/drafts/draftKeys";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { InputBlockOverlay } from "./InputBlockOverlay";
import { useEpisodeChatInput } from "./useEpisodeChatInput";
import { WritingArea, type WritingAreaProps } from "./WritingArea";

/** Where the reader writes the next message, and changes an earlier one. */
export function EpisodeChatInput(props: WritingAreaProps) {
  const { characterInfo, chatId, isGone } = useEpisodeChatDataState();
  const { onPressSafetySetting } = useEpisodeChatInput();
  if (isGone) return <DeletedRoomView chatId={chatId} draftKey={episodeChatDraftKey(chatId)} />;
  if (!characterInfo.isProhibited) return <WritingArea {...props} />;
  return <InputBlockOverlay {...characterInfo} onPressSafetySetting={onPressSafetySetting} />;
}
