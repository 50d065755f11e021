/*
 * Wraps the chat in an error boundary and a loading provider, whose state is thrown away when the
 * key changes.
 */
import { useState } from "react";
import {
  CharacterChatContent,
  CharacterChatLoadingProvider,
} from "@/components/characterChat/CharacterChatContent";
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/** Remounts for another room, but not when a new room gets its id. */
function useRoomKey() {
  const { characterId, chatId } = useRootRoute<"CharacterChatScreen">().params;
  const [room, setRoom] = useState({ characterId, chatId, key: 0 });
  if (room.characterId === characterId && room.chatId === chatId) return room.key;
  // From character A without a chat to A with chat 7 the key stays 0; from chat 7 to chat 8 it
  // becomes 1.
  const isSame = room.characterId === characterId && room.chatId === undefined;
  const next = { characterId, chatId, key: isSame ? room.key : room.key + 1 };
  // Set during render, so React renders again at once; the check above then matches and ends it.
  setRoom(next);
  return next.key;
}

export default function CharacterChatScreen() {
  return (
    <NetworkErrorBoundary key={useRoomKey()}>
      <CharacterChatLoadingProvider>
        <CharacterChatContent />
      </CharacterChatLoadingProvider>
    </NetworkErrorBoundary>
  );
}
