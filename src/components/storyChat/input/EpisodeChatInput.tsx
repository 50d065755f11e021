/*
 * Builds the room's input from a writing area and an overlay that covers it while the story is
 * prohibited. Draft, chip and selection live in the action context, so the text field and the
 * footer buttons work on the same values. useEpisodeChatInput supplies the caret handling, and
 * WritingArea routes text and selection changes through the shortcut rules before handing them to
 * InputFrame. The settings handler goes to the overlay instead.
 */
import { useEffect, useEffectEvent } from "react";
import { View } from "react-native";
import { BlockedInputView } from "@/components/chat/input/BlockedInputView";
import { InputFrame } from "@/components/chat/input/InputFrame";
import { useBlurWithKeyboard, useSituationMarker } from "@/components/chat/input/inputHooks";
import { useExpandableInput } from "@/components/chat/input/useExpandableInput";
import { Button } from "@/components/common/design/Button";
import { useIsTyping } from "@/components/common/hooks/useIsTyping";
import { getInertProps } from "@/components/common/layers/LayerContext";
import type { ContentVisibility } from "@/features/content/records";
import { useShortcutInputRules } from "@/features/shortcuts/useShortcutInputRules";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/roomEvents";
import {
  useEpisodeChatAction,
  useEpisodeChatActionState,
} from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeChatSocketState } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { EpisodeChatInputFooter } from "./EpisodeChatInputFooter";

/** Caret, situation marker and settings link of the input. */
function useEpisodeChatInput() {
  const navigation = useRootNavigation();
  const { selection } = useEpisodeChatActionState();
  const { inputRef, setInput, setSelection, setHasPressedSituationalPrompt } = useEpisodeChatAction();
  const { logClickChatSituationAction } = useLogEpisodeChatEvent();
  useBlurWithKeyboard(inputRef);
  // addMarker is held back from the spread below, so callers reach it only through
  // onPressAddAsterisk, which also logs the press and sets a flag.
  const { addMarker, ...caret } = useSituationMarker({
    inputRef,
    selection,
    setSelection,
    setText: setInput,
  });

  return {
    ...caret,
    inputRef,
    selection,
    // The ref is null until the field is mounted; a press then does nothing.
    onPressInput: () => inputRef.current?.focus(),
    onPressAddAsterisk() {
      logClickChatSituationAction();
      setHasPressedSituationalPrompt(true);
      addMarker();
    },
    onPressSafetySetting: () => navigation.navigate("PersonalizedSettingsScreen"),
  };
}

type WritingAreaProps = { isShortcutPanelVisible: boolean; onPressTriggerShortcut: () => void };

function WritingArea({ isShortcutPanelVisible, onPressTriggerShortcut }: WritingAreaProps) {
  const { input, chip } = useEpisodeChatActionState();
  const { setInput, setIsInputExpanded, setSelection } = useEpisodeChatAction();
  const { characterInfo, editingMessage } = useEpisodeChatDataState();
  const { hasDisabledChatInput } = useEpisodeChatSocketState();
  // After an ending, only earlier messages can be edited.
  const isDisabled = hasDisabledChatInput && !editingMessage;
  // onEdit is taken out because it has to run with each text change; the remaining handlers stay
  // together in field.
  const { inputRef, selection, onEdit, ...field } = useEpisodeChatInput();
  // The rules wrap the caret handler and return their own. InputFrame must get the wrapped one:
  // with field.onSelectionChange passed directly, caret moves would bypass the shortcut rules.
  const rules = useShortcutInputRules({
    input,
    setInput,
    chip,
    selection,
    setSelection,
    onSelectionChange: field.onSelectionChange,
  });
  const isTyping = useIsTyping(inputRef);
  const height = useExpandableInput({ isTyping, onExpandedChange: setIsInputExpanded });

  // Otherwise the header would stay disabled after unmounting.
  useEffect(() => () => setIsInputExpanded(false), [setIsInputExpanded]);

  // An expanded input leaves no space for the panel.
  const collapseInput = useEffectEvent(() => height.collapseToDefault());
  // Runs when the panel's visibility changes, not whenever height is a new object, because the
  // effect event keeps height out of the dependencies. Opening the panel collapses the input;
  // closing it leaves the height alone.
  useEffect(() => {
    if (isShortcutPanelVisible) collapseInput();
  }, [isShortcutPanelVisible]);

  return (
    <InputFrame
      inputRef={inputRef}
      value={input}
      // The block reason is shown over the input instead.
      placeholder={characterInfo.isProhibited ? "" : "메시지 보내기"}
      onChangeText={(text) => {
        // The caret logic and the shortcut rules both have to hear of each change. This handler
        // doesn't set the draft itself; setInput was given to the rules.
        onEdit();
        rules.onChangeText(text);
      }}
      chip={chip}
      selection={selection}
      onSelectionChange={rules.onSelectionChange}
      isTyping={isTyping}
      isDisabled={isDisabled}
      height={height}
      onPressInput={field.onPressInput}
      footer={
        <EpisodeChatInputFooter
          isDisabled={isDisabled}
          isTyping={isTyping}
          isShortcutPanelVisible={isShortcutPanelVisible}
          onPressTriggerShortcut={onPressTriggerShortcut}
          onPressAddAsterisk={field.onPressAddAsterisk}
        />
      }
    />
  );
}

/**
 * EpisodeChatInput fills the first three by spreading characterInfo, so their names have to match
 * its fields.
 */
type InputBlockOverlayProps = {
  isSafetyBlocked: boolean;
  status: string;
  visibility: ContentVisibility;
  onPressSafetySetting: () => void;
};

/**
 * A status that isn't listed, such as "active", gives undefined, and getReason goes on to the
 * visibility.
 */
const REASONS_BY_STATUS: Record<string, string> = {
  blocked: "플레이가 제한된 스토리예요.\n제작자가 수정을 완료하면 다시 플레이할 수 있어요.",
  deleted: "스토리가 삭제되어 플레이가 어려워요",
};

/**
 * The order of the checks decides which reason wins: safety block, then status, then visibility. A
 * story that is both "blocked" and private gets the text for "blocked", an "active" private one
 * the text for private, and an "active" public one no text.
 */
function getReason({ isSafetyBlocked, status, visibility }: InputBlockOverlayProps) {
  if (isSafetyBlocked) return "이 스토리는 관리자에 의해 성인 작품으로 전환되었어요";
  return (
    REASONS_BY_STATUS[status] ?? (visibility === "private" ? "스토리가 비공개되어 플레이가 어려워요" : "")
  );
}

/** Covers the input of a blocked story with the reason. */
export function InputBlockOverlay(props: InputBlockOverlayProps) {
  return (
    <BlockedInputView reason={getReason(props)}>
      {props.isSafetyBlocked && (
        <Button size="small" variant="secondary" label="설정 변경하기" onPress={props.onPressSafetySetting} />
      )}
    </BlockedInputView>
  );
}

export function EpisodeChatInput(props: WritingAreaProps) {
  const { characterInfo } = useEpisodeChatDataState();
  // Only the settings link is used here; WritingArea calls the hook itself for the caret and the
  // marker.
  const { onPressSafetySetting } = useEpisodeChatInput();
  // The wrapper around WritingArea stays in the tree whether or not the story is prohibited, so
  // only its props change and the field isn't mounted anew. The overlay alone comes and goes.
  return (
    <View>
      <View {...getInertProps(characterInfo.isProhibited)}>
        <WritingArea {...props} />
      </View>
      {characterInfo.isProhibited && (
        <InputBlockOverlay {...characterInfo} onPressSafetySetting={onPressSafetySetting} />
      )}
    </View>
  );
}
