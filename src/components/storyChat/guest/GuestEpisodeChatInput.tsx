/*
 * Lets a guest type in a room preview, while the actions that need a real room go through
 * enterRoom. The draft is held by the parent and comes back as text, so this component keeps just
 * the input's ref, typing state and height. The situation button is the exception: it works on the
 * draft in place and only logs and focuses.
 */
import { useRef } from "react";
import type { TextInput } from "react-native";
import type { EnterRoom } from "@/components/chat/GuestPreview";
import { FooterRow, InputActionButtonView } from "@/components/chat/input/InputButtons";
import { InputFrame } from "@/components/chat/input/InputFrame";
import { useBlurWithKeyboard } from "@/components/chat/input/inputHooks";
import { useExpandableInput } from "@/components/chat/input/useExpandableInput";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useIsTyping } from "@/components/common/hooks/useIsTyping";
import { RecommendationToggleButton } from "@/components/storyChat/input/RecommendationToggleButton";
import { useGetGuestChatModels } from "@/features/chat/models";
import { ModelServiceType } from "@/features/chat/records";
import { isEmptyMessage } from "@/lib/markdownText";
import { GuestSituationalPromptButton } from "./GuestSituationalPromptButton";
import { logGateEvent } from "./logGateEvent";

type Props = {
  characterId: string;
  funnelId?: string;
  text: string;
  onChangeText: (text: string) => void;
  /**
   * Receives the event name for the pressed button, so the same entry path can tell send from
   * recommendation.
   */
  enterRoom: EnterRoom;
};

/** The room's input for somebody who has no room yet: what they write waits for them there. */
export function GuestEpisodeChatInput({ characterId, funnelId, text, onChangeText, enterRoom }: Props) {
  const { isDark } = useColors();
  // May be undefined while no default model is known; the send button then gets no model colour.
  const { defaultModel } = useGetGuestChatModels(ModelServiceType.STORY, characterId);
  const inputRef = useRef<TextInput>(null);
  useBlurWithKeyboard(inputRef);
  const isTyping = useIsTyping(inputRef);
  // The height follows the typing state, which itself comes from the input's ref, so the same ref
  // has to reach InputFrame.
  const height = useExpandableInput({ isTyping });
  const focus = () => inputRef.current?.focus();

  // The send button is not disabled on an empty draft: it switches to its auto-play form, and
  // pressing it still calls enterRoom. The recommendation toggle is fixed to inactive because its
  // press enters the room instead of switching anything here.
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
              // This runs before the button inserts its marker and moves the caret, so the input
              // is asked for focus first.
              logGateEvent("click_chat_situation_action", { characterId, funnelId });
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
