/*
 * Provides the header, input row and opening messages of a character chat for a guest. The draft
 * and the sheet's visibility live in the parent and come in as props; only the text selection is
 * kept here. Nothing is sent from here: the send and suggestion buttons call `enterRoom`, each
 * with its own event name. Presses on the header menu and the situation marker are logged through
 * `logGateEvent`.
 */
import Lightbulb from "lucide-react-native/icons/lightbulb";
import { useRef, useState } from "react";
import type { TextInput } from "react-native";
import { IntroAssistantBubble, IntroUserBubble } from "@/components/character/IntroMessages";
import { ChatHeaderView, ChatMenuButton } from "@/components/chat/ChatHeaderView";
import { ChatModelSelectBottomSheet } from "@/components/chat/ChatModelSelectBottomSheet";
import type { EnterRoom } from "@/components/chat/GuestPreview";
import { useSituationMarker } from "@/components/chat/input/inputHooks";
import { IconButton } from "@/components/common/design/IconButton";
import { VStack } from "@/components/common/design/stacks/VStack";
import type { ChatModel } from "@/features/chat/records";
import type { Character } from "@/features/content/records";
import { isEmptyMessage } from "@/lib/markdownText";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { CharacterChatInputRow, CharacterChatSendButton } from "./CharacterChatInputRow";

type GuestVisit = { characterId: string; funnelId?: string };

/**
 * Screen and service are fixed, so callers give just the visit and the feature. An absent
 * `funnelId` is passed on as undefined.
 */
export const logGateEvent = (
  eventName: string,
  { characterId, funnelId, featureName }: GuestVisit & { featureName: string },
) =>
  Analytics.logEvent(eventName, {
    character_id: characterId,
    feature_name: featureName,
    funnel_id: funnelId,
    screen_name: "GuestChatRoomScreen",
    service_detail: "chat",
  });

/**
 * The character and the default model are optional: without the first the title is empty, without
 * the second the model sheet isn't rendered at all.
 */
type GuestChatHeaderProps = GuestVisit & {
  character?: Character;
  availableModels: ChatModel[];
  defaultModel?: ChatModel;
  isModelSelectBottomSheetVisible: boolean;
  setIsModelSelectBottomSheetVisible: (isVisible: boolean) => void;
  onBeforeOpenModelSelect: () => void;
  onPressModel: (model: ChatModel) => void;
};

export function GuestChatHeader({
  character,
  characterId,
  funnelId,
  availableModels,
  defaultModel,
  isModelSelectBottomSheetVisible,
  setIsModelSelectBottomSheetVisible,
  onBeforeOpenModelSelect,
  onPressModel,
}: GuestChatHeaderProps) {
  const navigation = useRootNavigation();
  return (
    <ChatHeaderView title={character?.name ?? ""} titleWeight="semibold" onPressBack={navigation.goBack}>
      {defaultModel && (
        <ChatModelSelectBottomSheet
          availableModels={availableModels}
          currentModelId={defaultModel._id}
          isModelSelectBottomSheetVisible={isModelSelectBottomSheetVisible}
          setIsModelSelectBottomSheetVisible={setIsModelSelectBottomSheetVisible}
          enableDynamicSizing={false}
          onBeforeOpen={() => {
            // The callback's own result is not used; the sheet gets true each time.
            onBeforeOpenModelSelect();
            return true;
          }}
          onPressModel={onPressModel}
        />
      )}
      <ChatMenuButton
        onPress={() => {
          // Built from the id in the props rather than from `character`, so the menu works while
          // the character is still undefined.
          const visit = { characterId, funnelId, featureName: "single_character" };
          logGateEvent("click_single_character_chat_menu_btn", visit);
          navigation.navigate("CharacterChatSettingScreen", { characterId });
        }}
      />
    </ChatHeaderView>
  );
}

/**
 * `onChangeText` also takes an updater function. Typing passes the finished string, while the
 * marker hook receives the same function as its `setText`.
 */
type GuestChatInputProps = GuestVisit & {
  text: string;
  onChangeText: (change: string | ((text: string) => string)) => void;
  enterRoom: EnterRoom;
};

/** The draft is kept for the room that opens after signing in. */
export function GuestChatInput({ text, onChangeText, enterRoom, ...visit }: GuestChatInputProps) {
  // The ref and the selection are shared by the input row and the marker hook, so a marker is
  // added to the same field, at the selection the row displays.
  const inputRef = useRef<TextInput>(null);
  const [selection, setSelection] = useState({ start: 0, end: 0 });
  const { onSelectionChange, onEdit, addMarker } = useSituationMarker({
    inputRef,
    selection,
    setSelection,
    setText: onChangeText,
  });
  // The send button shows "play" for an empty draft and "send" otherwise, but both do the same
  // thing: they call `enterRoom` with one event name and `skipToast`. It is never disabled, so a
  // guest can enter without writing anything.
  return (
    <CharacterChatInputRow
      inputRef={inputRef}
      value={text}
      onChangeText={(next) => {
        // The marker hook hears of the edit before the parent gets the new text.
        onEdit();
        onChangeText(next);
      }}
      selection={selection}
      onSelectionChange={onSelectionChange}
      onPressAddAsterisk={() => {
        // `visit` is what remains of the props, the character and funnel ids; spreading it first
        // lets the feature name be added.
        logGateEvent("click_chat_situation_action", { ...visit, featureName: "single_character" });
        addMarker();
      }}
      leftButton={
        <IconButton
          icon={Lightbulb}
          variant="outline"
          size="medium"
          accessibilityLabel="추천답변"
          onPress={() => enterRoom("click_recommend_answer")}
        />
      }
      sendButton={
        <CharacterChatSendButton
          mode={isEmptyMessage(text) ? "play" : "send"}
          isDisabled={false}
          onPress={() => enterRoom("click_generate_btn", { skipToast: true })}
        />
      }
    />
  );
}

/**
 * Any role other than "user" is drawn as the character's speech.
 */
export function GuestChatIntroMessage({ character }: { character?: Character }) {
  // A missing character falls back to an empty list and so draws nothing, just like one without
  // opening messages.
  const { name = "", profileImage, initialMessages = [] } = character ?? {};
  if (!initialMessages.length) return null;
  const image = profileImage?.gif || profileImage?.w200;
  return (
    <VStack pv={8}>
      {initialMessages.map((message, index) =>
        message.role === "user" ? (
          <IntroUserBubble key={`user-${index}`} message={message} />
        ) : (
          <IntroAssistantBubble
            key={`assistant-${index}`}
            message={message}
            characterImage={image}
            characterName={name}
          />
        ),
      )}
    </VStack>
  );
}
