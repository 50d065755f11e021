import { BlockedInputView } from "@/components/chat/input/BlockedInputView";
import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";
import { getBlockReason } from "@/features/characterChat/room/getBlockReason";

/** Stands in place of the input while the character can't be talked to, and says why. */
export function CharacterChatBlockOverlay() {
  const { character } = useCharacterChatSocket();
  const reason = getBlockReason(character);
  return reason && <BlockedInputView reason={reason} />;
}
