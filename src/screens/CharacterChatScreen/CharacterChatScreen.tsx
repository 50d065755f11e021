import { useState } from "react";
import {
  CharacterChatContent,
  CharacterChatLoadingProvider,
} from "@/components/characterChat/CharacterChatContent";
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/** Another room on the same route starts anew; one that has just got its id goes on. */
function useRoomKey() {
  const { characterId, chatId } = useRootRoute<"CharacterChatScreen">().params;
  const [room, setRoom] = useState({ characterId, chatId, key: 0 });
  if (room.characterId === characterId && room.chatId === chatId) return room.key;
  const isSame = room.characterId === characterId && room.chatId === undefined;
  const next = { characterId, chatId, key: isSame ? room.key : room.key + 1 };
  setRoom(next);
  return next.key;
}

/** A chat with one character. */
export default function CharacterChatScreen() {
  return (
    <NetworkErrorBoundary key={useRoomKey()}>
      <CharacterChatLoadingProvider>
        <CharacterChatContent />
      </CharacterChatLoadingProvider>
    </NetworkErrorBoundary>
  );
}
