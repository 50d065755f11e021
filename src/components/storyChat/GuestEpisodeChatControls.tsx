/*
 * Gives a guest the header and the input of a chat room without a chat behind them. The header
 * opens the settings itself and leaves the choice of a model to its caller. The input keeps no
 * draft of its own: the text comes in as a prop and goes out through `onChangeText`. Sending and
 * asking for a recommended answer both end in `enterRoom`, with an event name that tells which
 * button was pressed, while the situation button changes the draft on the spot.
 */
import { useRef } from "react";
import type { TextInput } from "react-native";
import { ChatHeaderView, ChatMenuButton } from "@/components/chat/ChatHeaderView";
import { ChatModelSelectBottomSheet } from "@/components/chat/ChatModelSelectBottomSheet";
import type { EnterRoom } from "@/components/chat/GuestPreview";
import {
  FooterRow,
  InputActionButtonView,
  SituationalPromptButton,
} from "@/components/chat/input/InputButtons";
import { InputFrame } from "@/components/chat/input/InputFrame";
import { useBlurWithKeyboard } from "@/components/chat/input/inputHooks";
import { useExpandableInput } from "@/components/chat/input/useExpandableInput";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useTextAreaContext } from "@/components/common/design/TextArea";
import { useIsTyping } from "@/components/common/hooks/useIsTyping";
import { useGetGuestChatModels } from "@/features/chat/models";
import { type ChatModel, ModelServiceType } from "@/features/chat/records";
import { isEmptyMessage } from "@/lib/markdownText";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { RecommendationToggleButton } from "./input/EpisodeChatInputFooter";

type GuestVisit = { characterId: string; funnelId?: string };

/**
 * Sets the feature, screen and service values in one place, so that gate events differ just in
 * their name and visit. The name of the screen is fixed too, which makes this unfit for events
 * from other screens.
 */
export const logGateEvent = (eventName: string, { characterId, funnelId }: GuestVisit) =>
  Analytics.logEvent(eventName, {
    character_id: characterId,
    feature_name: "character",
    funnel_id: funnelId,
    screen_name: "GuestEpisodeChatRoomScreen",
    service_detail: "chat",
  });

type GuestEpisodeChatHeaderProps = GuestVisit & {
  title: string;
  baseSetId?: string;
  availableModels: ChatModel[];
  /**
   * Without it the header shows no model selection at all, as the sheet needs the id of a current
   * model.
   */
  defaultModel?: ChatModel;
  isModelSelectBottomSheetVisible: boolean;
  setIsModelSelectBottomSheetVisible: (isVisible: boolean) => void;
  /**
   * Called when the sheet is about to open. Its result is not used: the header answers the sheet
   * with true after each call.
   */
  onBeforeOpenModelSelect: () => void;
  onPressModel: (model: ChatModel) => void;
  onPressTitle: () => void;
};

export function GuestEpisodeChatHeader({
  title,
  characterId,
  funnelId,
  baseSetId = "",
  availableModels,
  defaultModel,
  isModelSelectBottomSheetVisible,
  setIsModelSelectBottomSheetVisible,
  onBeforeOpenModelSelect,
  onPressModel,
  onPressTitle,
}: GuestEpisodeChatHeaderProps) {
  const navigation = useRootNavigation();
  return (
    <ChatHeaderView title={title} onPressBack={navigation.goBack} onPressTitle={onPressTitle}>
      {defaultModel && (
        <ChatModelSelectBottomSheet
          availableModels={availableModels}
          currentModelId={defaultModel._id}
          isModelSelectBottomSheetVisible={isModelSelectBottomSheetVisible}
          setIsModelSelectBottomSheetVisible={setIsModelSelectBottomSheetVisible}
          enableDynamicSizing={false}
          onBeforeOpen={() => {
            onBeforeOpenModelSelect();
            return true;
          }}
          onPressModel={onPressModel}
        />
      )}
      <ChatMenuButton
        onPress={() => {
          logGateEvent("click_character_chat_menu_btn", { characterId, funnelId });
          // A guest has no chat, so the settings get the story's id alone, where a room passes its
          // character info and chat id.
          navigation.push("EpisodeChatSettingScreen", { baseSetId, storyId: characterId });
        }}
      />
    </ChatHeaderView>
  );
}

/**
 * The caret is placed one character in, so the marker has to begin with a pair of asterisks. The
 * space keeps the text that follows apart from them.
 */
const MARKER = "** ";

/** Inserts the marker of a situation and moves the caret between its asterisks. */
function GuestSituationalPromptButton({ onAttempt }: { onAttempt: () => void }) {
  // The draft and the caret come from the text area's context, so the button works only where that
  // context is provided.
  const { value, selection, onTextChange, setSelection } = useTextAreaContext();
  return (
    <SituationalPromptButton
      onPress={() => {
        onAttempt();
        // The marker goes in at the start of the selection, and selected text stays behind it.
        // With "ab" and the caret at 1, the draft becomes "a** b" and the caret moves to 2,
        // between the asterisks.
        const { start } = selection;
        onTextChange(value.slice(0, start) + MARKER + value.slice(start));
        // Follows the text change because the new position may not exist in the old text: with the
        // caret at the end of "ab", it is 3.
        setSelection({ start: start + 1, end: start + 1 });
      }}
    />
  );
}

type GuestEpisodeChatInputProps = {
  characterId: string;
  funnelId?: string;
  /**
   * Owned by the caller, which must feed back what `onChangeText` reports, or typing has no
   * effect.
   */
  text: string;
  onChangeText: (text: string) => void;
  enterRoom: EnterRoom;
};

/** The draft is kept for the room that opens after signing in. */
export function GuestEpisodeChatInput({
  characterId,
  funnelId,
  text,
  onChangeText,
  enterRoom,
}: GuestEpisodeChatInputProps) {
  const { isDark } = useColors();
  // Used here for the colour of the send button alone. Until a model is there, or when it has no
  // main colour for the theme, the colour is undefined.
  const { defaultModel } = useGetGuestChatModels(ModelServiceType.STORY, characterId);
  // One ref serves the blur hook, the typing state and `focus`, so it has to reach the text input
  // through `InputFrame`.
  const inputRef = useRef<TextInput>(null);
  useBlurWithKeyboard(inputRef);
  const isTyping = useIsTyping(inputRef);
  // The height depends on whether the user is typing, which is why the typing state is worked out
  // first.
  const height = useExpandableInput({ isTyping });
  const focus = () => inputRef.current?.focus();

  return (
    <InputFrame
      inputRef={inputRef}
      value={text}
      onChangeText={onChangeText}
      allowFontScaling
      isTyping={isTyping}
      height={height}
      onPressInput={focus}
      footer={
        <FooterRow
          actions={
            <InputActionButtonView
              isAutoPlay={isEmptyMessage(text)}
              showStopIcon={false}
              isDisabled={false}
              modelMainColor={defaultModel?.styleProperties?.mainColor?.[isDark ? "dark" : "light"]}
              onPress={() => enterRoom("click_generate_btn", { skipToast: true })}
            />
          }
        >
          <GuestSituationalPromptButton
            onAttempt={() => {
              logGateEvent("click_chat_situation_action", { characterId, funnelId });
              // Runs before the marker is inserted, as the button calls `onAttempt` ahead of its
              // text change. The input thus has been asked to take focus by the time the caret is
              // set.
              focus();
            }}
          />
          <RecommendationToggleButton
            isActive={false}
            onPress={() => enterRoom("click_generate_recommend_answer")}
          />
        </FooterRow>
      }
    />
  );
}
