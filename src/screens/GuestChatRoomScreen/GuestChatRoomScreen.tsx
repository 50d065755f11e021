/*
 * Shows a character's chat room to a guest, with a header, an intro message and an input. The
 * route's characterId loads the character, which fills the header and the intro; until it is
 * there, a placeholder shows the loading state or offers a retry. The typed text and the
 * visibility of the model sheet are the screen's own state. Pulling the list, picking a model and
 * the input all share enterRoom, which is set up with the target room, its params and the typed
 * text.
 */
import { useEffect, useState } from "react";
import { Keyboard } from "react-native";
import {
  GuestChatHeader,
  GuestChatInput,
  GuestChatIntroMessage,
  logGateEvent,
} from "@/components/characterChat/GuestChat";
import { GuestPreviewList, PreviewPlaceholder, useRoomGate } from "@/components/chat/GuestPreview";
import { useColors } from "@/components/common/design/hooks/useColors";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { resolveThemeColor, useGetGuestChatModels } from "@/features/chat/models";
import { ModelServiceType } from "@/features/chat/records";
import { useGetCharacter } from "@/features/content/characterQueries";
import type { Character } from "@/features/content/records";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/**
 * A missing genre leaves character_genre undefined, but creator has to be there, since its fields
 * are read without a check. is_adult is fixed and not read from the character.
 */
const logCharacterViewed = ({ _id, name, genre, creator, visibility }: Character) =>
  Analytics.logEvent("view_single_character_chat_page", {
    character_genre: genre?.name,
    character_id: _id,
    character_name: name,
    chat_id: "",
    creator_id: creator.zorliUid,
    creator_name: creator.nickname,
    feature_name: "single_character",
    is_adult: false,
    service_detail: "chat",
    visibility,
  });

/** Preview of a character chat for guests. Every action asks them to sign in. */
export default function GuestChatRoomScreen() {
  const { characterId, funnelId } = useRootRoute<"GuestChatRoomScreen">().params;
  // Shared by the header, the input, the target room's params and the gate's log events, so that
  // they all carry the same ids.
  const visit = { characterId, funnelId };
  const { isDark } = useColors();
  // With retry at 0 a failed request isn't repeated by itself; the guest repeats it with the
  // placeholder's button, which calls refetch.
  const { character, isLoadingCharacter, refetch } = useGetCharacter({ characterId, retry: 0 });
  const { models, defaultModel } = useGetGuestChatModels(ModelServiceType.CHARACTER);
  const [isModelSelectVisible, setIsModelSelectVisible] = useState(false);
  const [text, setText] = useState("");
  const enterRoom = useRoomGate({
    screen: "CharacterChatScreen",
    params: visit,
    text,
    logEvent: (eventName) => logGateEvent(eventName, { ...visit, featureName: "single_character" }),
  });

  useEffect(() => {
    // Waits for the character, since the event is built from its fields, and logs again if a
    // different character object arrives.
    if (character) logCharacterViewed(character);
  }, [character]);

  return (
    <KeyboardScreenLayout
      stickyBottomBgColor="bgInput30"
      StickyBottomComponent={
        <GuestChatInput {...visit} text={text} onChangeText={setText} enterRoom={enterRoom} />
      }
    >
      <GuestChatHeader
        {...visit}
        character={character}
        availableModels={models}
        defaultModel={defaultModel}
        isModelSelectBottomSheetVisible={isModelSelectVisible}
        setIsModelSelectBottomSheetVisible={setIsModelSelectVisible}
        onBeforeOpenModelSelect={Keyboard.dismiss}
        onPressModel={() => {
          // Close the sheet first, so that it doesn't stay open once the gate takes over.
          setIsModelSelectVisible(false);
          enterRoom("click_chat_mode_btn", { intendsChat: false });
        }}
      />
      <GuestPreviewList
        mainColor={resolveThemeColor(defaultModel?.styleProperties?.mainColor, isDark ? "dark" : "light")}
        onPull={() => enterRoom("trigger_try_pull_autoplay")}
        intro={
          character ? (
            <GuestChatIntroMessage character={character} />
          ) : (
            <PreviewPlaceholder
              title="캐릭터를 불러오지 못했어요"
              isLoading={isLoadingCharacter}
              onPressRetry={() => void refetch()}
            />
          )
        }
      />
    </KeyboardScreenLayout>
  );
}
