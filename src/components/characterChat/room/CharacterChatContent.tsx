/*
 * Loads the character named in the route and then builds the room in layers: the snapshot gate,
 * the socket provider, the logic provider and last the Room. The nesting matters, because Room and
 * what it shows read the contexts that the two providers supply. The loading overlay is controlled
 * by a context from further up and is taken away here once the character has arrived.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { CharacterChatHeader } from "@/components/characterChat/header/CharacterChatHeader";
import { CharacterChatInput } from "@/components/characterChat/input/CharacterChatInput";
import { CharacterChatList } from "@/components/characterChat/list/CharacterChatList";
import { BlockedInputView } from "@/components/chat/input/BlockedInputView";
import { LostConnectionView } from "@/components/chat/LostConnectionView";
import { getInertProps } from "@/components/common/layers/LayerContext";
import { useCharacterChatLoadingContext } from "@/features/characterChat/contexts/CharacterChatLoadingContext";
import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";
import { CharacterChatLogicProvider } from "@/features/characterChat/logic/CharacterChatLogicProvider";
import { getBlockReason } from "@/features/characterChat/room/getBlockReason";
import { CharacterChatSocketProvider } from "@/features/characterChat/socket/CharacterChatSocketProvider";
import { useGetCharacter } from "@/features/content/characterQueries";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { CharacterChatContainer } from "./CharacterChatContainer";
import { CharacterChatSnapshotForceUpdateGate } from "./CharacterChatSnapshotForceUpdateGate";

/**
 * A component of its own because it reads the socket context, which CharacterChatContent itself
 * can't do: it renders the provider and so stands above it.
 */
function Room() {
  const { character, hasLostConnection, reconnect } = useCharacterChatSocket();
  // When there is a reason, the input stays mounted but inert and the view with the reason is
  // added after it, so local state in the input is not lost to unmounting. A lost connection
  // likewise adds its view beside the list and does not replace it.
  const blockReason = getBlockReason(character);
  return (
    <CharacterChatContainer
      header={<CharacterChatHeader />}
      list={
        <>
          <CharacterChatList />
          {hasLostConnection && <LostConnectionView onPressReconnect={reconnect} />}
        </>
      }
      input={
        <View>
          <View {...getInertProps(blockReason !== undefined)}>
            <CharacterChatInput />
          </View>
          {blockReason && <BlockedInputView reason={blockReason} />}
        </View>
      }
    />
  );
}

/** A character's room, once the character is known. */
export function CharacterChatContent() {
  // chatId and characterId are taken out by name; whatever else the route carries is passed on to
  // the socket provider.
  const { chatId, characterId, ...visit } = useRootRoute<"CharacterChatScreen">().params;
  // Asks for a failed load to be thrown, so that a missing character further down can be read as
  // not loaded yet.
  const { character } = useGetCharacter({ characterId, throwOnError: true });
  const { setIsShowLoadingOverlay } = useCharacterChatLoadingContext();
  const isLoaded = character !== undefined;
  // Changing the state of a context above has to wait until after render, hence the effect. It
  // depends on the boolean and not on the character, so a refetch that brings a new object does
  // not run it again.
  useEffect(() => {
    if (isLoaded) setIsShowLoadingOverlay(false);
  }, [isLoaded, setIsShowLoadingOverlay]);
  // Has to stay below the hooks, which must run in the same order on each render, with or without
  // a character.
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
