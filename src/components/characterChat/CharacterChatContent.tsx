import { type ReactNode, useEffect, useState } from "react";
import { Pressable, View } from "react-native";
import { DimmedLoadingOverlay } from "@/components/chat/ChatLoading";
import { BlockedInputView, LostConnectionView } from "@/components/chat/input/BlockedInputView";
import { ScreenLoading } from "@/components/common/errors/lazyScreen";
import { getInertProps } from "@/components/common/layers/LayerContext";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { layout } from "@/components/common/layouts/layout";
import { useKeyboardStore } from "@/components/common/layouts/useKeyboardStore";
import { SnapshotForceUpdateGate } from "@/components/contentUpdate/SnapshotForceUpdateDialog";
import { getBlockReason } from "@/features/characterChat/access";
import { CharacterChatLogicProvider } from "@/features/characterChat/CharacterChatLogicProvider";
import { CharacterChatSocketProvider } from "@/features/characterChat/CharacterChatSocketProvider";
import {
  useCharacterChatLogicAction,
  useCharacterChatSuggestion,
} from "@/features/characterChat/contexts/CharacterChatLogicContext";
import {
  CharacterChatLoadingContext,
  useCharacterChatLoadingContext,
  useCharacterChatSocket,
} from "@/features/characterChat/contexts/CharacterChatSocketContext";
import { useGetCharacterChat } from "@/features/characterChat/queries";
import { useGetCharacter } from "@/features/content/characterQueries";
import type { ContentVisibility } from "@/features/content/records";
import { useCharacterChatSnapshotApplyHandlers } from "@/features/contentUpdate/applySnapshot";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { CharacterChatHeader } from "./CharacterChatHeader";
import { CharacterChatInput } from "./CharacterChatInput";
import { CharacterChatList } from "./CharacterChatList";
import { CharacterChatSuggestion } from "./CharacterChatSuggestion";

const MOST_PANEL_HEIGHT = 320;

type CharacterChatContainerProps = { header: ReactNode; list: ReactNode; input: ReactNode };

/** The room's layout. What the reader may say next stands under the input, where the keyboard would be. */
function CharacterChatContainer({ header, list, input }: CharacterChatContainerProps) {
  const { suggestion, isSuggestionLoading } = useCharacterChatSuggestion();
  const { removeSuggestion } = useCharacterChatLogicAction();
  const isKeyboardOpen = useKeyboardStore(({ keyboardVisible }) => keyboardVisible);
  const hasPanel = (isSuggestionLoading || suggestion !== null) && !isKeyboardOpen;
  return (
    <KeyboardScreenLayout
      stickyBottomBgColor="background"
      StickyBottomComponent={
        <>
          {input}
          {hasPanel && (
            <CharacterChatSuggestion
              suggestion={suggestion}
              isLoading={isSuggestionLoading}
              defaultHeight={MOST_PANEL_HEIGHT}
            />
          )}
        </>
      }
    >
      {header}
      <View style={layout.flex}>
        <View {...getInertProps(hasPanel)} style={layout.flex}>
          {list}
        </View>
        {hasPanel && (
          <Pressable
            aria-label="추천 답변 닫기"
            role="button"
            onPress={removeSuggestion}
            style={layout.absoluteFill}
          />
        )}
      </View>
    </KeyboardScreenLayout>
  );
}

type CharacterChatSnapshotForceUpdateGateProps = {
  /** Missing while the room is still to be made. */
  chatId?: string;
  characterId: string;
  characterName: string;
  visibility: ContentVisibility;
  isOwner: boolean;
  children: ReactNode;
};

/** Lets nobody into a room whose character must be brought to its newest version first. */
function CharacterChatSnapshotForceUpdateGate({
  chatId = "",
  children,
  ...work
}: CharacterChatSnapshotForceUpdateGateProps) {
  const { characterId, characterName, isOwner, visibility } = work;
  const { apply, isApplying } = useCharacterChatSnapshotApplyHandlers({ chatId, characterId });
  return (
    <SnapshotForceUpdateGate
      updateInfo={useGetCharacterChat(chatId).chat?.updateInfo}
      isApplying={isApplying}
      onApply={apply}
      placeholder={<ScreenLoading />}
      event={{
        character_id: characterId,
        character_name: characterName,
        chat_id: chatId,
        feature_name: "single_character",
        is_owner: isOwner,
        visibility,
      }}
    >
      {children}
    </SnapshotForceUpdateGate>
  );
}

function Room() {
  const { character, hasLostConnection, reconnect } = useCharacterChatSocket();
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
  const { chatId, characterId, ...visit } = useRootRoute<"CharacterChatScreen">().params;
  const { character } = useGetCharacter({ characterId, throwOnError: true });
  const { setIsShowLoadingOverlay } = useCharacterChatLoadingContext();
  const isLoaded = character !== undefined;
  useEffect(() => {
    if (isLoaded) setIsShowLoadingOverlay(false);
  }, [isLoaded, setIsShowLoadingOverlay]);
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

/** Covers the room from its opening on, until it can be used. */
export function CharacterChatLoadingProvider({ children }: { children: ReactNode }) {
  const [isShowLoadingOverlay, setIsShowLoadingOverlay] = useState(true);
  return (
    <CharacterChatLoadingContext value={{ isShowLoadingOverlay, setIsShowLoadingOverlay }}>
      {children}
      <DimmedLoadingOverlay isVisible={isShowLoadingOverlay} />
    </CharacterChatLoadingContext>
  );
}
