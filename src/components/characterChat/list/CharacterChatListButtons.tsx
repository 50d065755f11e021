/*
 * Fills the floating buttons with the room's ids, sort order and stream state, and passes on the
 * placement that the list supplies. The typed text is read through its own hook at this level, so
 * CharacterChatList does not have to follow it and draw its turns again for a keystroke.
 */
import { FloatingButtonComponent } from "@/components/chat/floating/FloatingButtonComponent";
import type { ListButtonsProps } from "@/components/chat/list/RoomMessageList";
import {
  useCharacterChatInputState,
  useCharacterChatLogic,
} from "@/features/characterChat/contexts/CharacterChatLogicContext";
import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";

/** The buttons over the list; what is typed concerns them alone. */
export function CharacterChatListButtons(place: ListButtonsProps) {
  const { character, chatId } = useCharacterChatSocket();
  // Only the status "ready" lets the buttons treat the room as ready to stream; any other value
  // counts as not ready.
  const { sortOrder, streamStatus } = useCharacterChatLogic();
  const { inputValue } = useCharacterChatInputState();
  return (
    <FloatingButtonComponent
      {...place}
      isReadyToStream={streamStatus === "ready"}
      hasInput={inputValue !== ""}
      sortOrder={sortOrder}
      characterId={character._id}
      chatId={chatId}
    />
  );
}
