import { CharacterChatHeader } from "@/components/characterChat/header/CharacterChatHeader";
import { CharacterChatInput } from "@/components/characterChat/input/CharacterChatInput";
import { CharacterChatList } from "@/components/characterChat/list/CharacterChatList";
import { ConnectionNotice } from "@/components/chat/ConnectionNotice";
import { DeletedRoomView } from "@/components/chat/input/DeletedRoomView";
import { useCharacterChatLogic } from "@/features/characterChat/contexts/CharacterChatLogicContext";
import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";
import { CharacterChatLogicProvider } from "@/features/characterChat/logic/CharacterChatLogicProvider";
import { getBlockReason } from "@/features/characterChat/room/getBlockReason";
import { CharacterChatSocketProvider } from "@/features/characterChat/socket/CharacterChatSocketProvider";
import { characterChatDraftKey } from "@/features/chat/drafts/draftKeys";
import { useGetCharacter } from "@/features/content/useGetCharacter";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { CharacterChatBlockOverlay } from "./CharacterChatBlockOverlay";
import { CharacterChatContainer } from "./CharacterChatContainer";
import { CharacterChatSnapshotForceUpdateGate } from "./CharacterChatSnapshotForceUpdateGate";

function RoomInput() {
  const { character, chatId, isGone } = useCharacterChatSocket();
  if (isGone) return <DeletedRoomView chatId={chatId} draftKey={characterChatDraftKey(chatId)} />;
  return getBlockReason(character) ? <CharacterChatBlockOverlay /> : <CharacterChatInput />;
}

function Room() {
  const { hasLostConnection, isGone, reconnect } = useCharacterChatSocket();
  const { streamStatus } = useCharacterChatLogic();
  return (
    <CharacterChatContainer
      header={<CharacterChatHeader />}
      list={
        <>
          <CharacterChatList />
          <ConnectionNotice
            isBehind={streamStatus === "error" && !isGone}
            hasLostConnection={hasLostConnection}
            onPressReconnect={reconnect}
          />
        </>
      }
      input={<RoomInput />}
    />
  );
}

/** A character's room, once the character is known. */
export function CharacterChatContent() {
  const { chatId, characterId, ...visit } = useRootRoute<"CharacterChatScreen">().params;
  const { character } = useGetCharacter({ characterId, throwOnError: true });
  if (!character) return null;
  return (
    <CharacterChatSnapshotForceUpdateGate
      chatId={chatId}
      characterId={characterId}
      characterName={character.name}
      visibility={character.visibility}
      isOwner={character.isMyContent}
    >
      <CharacterChatSocketProvider {...visit} chatId={chatId} character={character}>
        <CharacterChatLogicProvider>
          <Room />
        </CharacterChatLogicProvider>
      </CharacterChatSocketProvider>
    </CharacterChatSnapshotForceUpdateGate>
  );
}
