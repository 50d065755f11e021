/*
 * Builds the single-character chat room from the route params. CharacterChatContent fetches the
 * character, then nests the update gate, the socket provider and the logic provider around Room,
 * which lays out the header, list and input. The nesting order matters: Room and its container
 * read the contexts of both providers, so they must render inside them. The overlay flag lives in
 * CharacterChatLoadingProvider, which has to sit above CharacterChatContent, because the latter
 * clears it once the character has arrived.
 */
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

/**
 * Passed to the panel as defaultHeight, where it becomes the scroll view's maxHeight: short
 * answers take only the height they need, longer ones scroll.
 */
const MAX_SUGGESTION_HEIGHT = 320;

type ContainerProps = { header: ReactNode; list: ReactNode; input: ReactNode };

/** The room's layout. Suggestions take the keyboard's place below the input. */
function CharacterChatContainer({ header, list, input }: ContainerProps) {
  const { suggestion, isSuggestionLoading } = useCharacterChatSuggestion();
  const { removeSuggestion } = useCharacterChatLogicAction();
  const isKeyboardOpen = useKeyboardStore(({ keyboardVisible }) => keyboardVisible);
  // An open keyboard hides the panel but leaves the suggestion stored, so the answers return when
  // it closes. Loading counts too: isSuggestionLoading true, suggestion null and no keyboard gives
  // true, so placeholders show before any answer exists.
  const hasPanel = (isSuggestionLoading || suggestion !== null) && !isKeyboardOpen;
  // While the panel is open, the list gets inert props and a press area covers it, so a tap beside
  // the answers closes them instead of reaching a message.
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
              defaultHeight={MAX_SUGGESTION_HEIGHT}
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

type UpdateGateProps = {
  /** Undefined before the room is created. */
  chatId?: string;
  characterId: string;
  characterName: string;
  visibility: ContentVisibility;
  isOwner: boolean;
  children: ReactNode;
};

/** Hides the room until a required update is applied. */
function CharacterChatSnapshotForceUpdateGate({ chatId = "", children, ...work }: UpdateGateProps) {
  const { characterId, characterName, isOwner, visibility } = work;
  // Uses the same chatId as the query below, so the update is applied to the room whose updateInfo
  // is shown.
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
  // Undefined means that writing is possible. With a reason, the input stays mounted and gets
  // inert props while BlockedInputView is rendered after it.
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

export function CharacterChatContent() {
  const { chatId, characterId, ...visit } = useRootRoute<"CharacterChatScreen">().params;
  // throwOnError hands a failed first request to the nearest error boundary, so an undefined
  // character below means "still loading".
  const { character } = useGetCharacter({ characterId, throwOnError: true });
  const { setIsShowLoadingOverlay } = useCharacterChatLoadingContext();
  const isLoaded = character !== undefined;
  // Stands above the early return because hooks must run in the same order on each render. It
  // depends on a boolean, not on the character object, so a refetch that brings a new object
  // doesn't run it again.
  useEffect(() => {
    if (isLoaded) setIsShowLoadingOverlay(false);
  }, [isLoaded, setIsShowLoadingOverlay]);
  if (!character) return null;
  // The remaining route params are spread before chatId and character, so these two explicit props
  // win over a param of the same name.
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

/** Shows a loading overlay until the room is ready. */
export function CharacterChatLoadingProvider({ children }: { children: ReactNode }) {
  // Starts true so that the overlay covers the first render, before the effect in
  // CharacterChatContent can clear it.
  const [isShowLoadingOverlay, setIsShowLoadingOverlay] = useState(true);
  return (
    <CharacterChatLoadingContext value={{ isShowLoadingOverlay, setIsShowLoadingOverlay }}>
      {children}
      <DimmedLoadingOverlay isVisible={isShowLoadingOverlay} />
    </CharacterChatLoadingContext>
  );
}
