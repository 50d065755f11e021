import { useEffect, useEffectEvent } from "react";
import { InputFrame } from "@/components/chat/input/InputFrame";
import { useExpandableInput } from "@/components/chat/input/useExpandableInput";
import { useIsTyping } from "@/components/common/hooks/useIsTyping";
import { useShortcutInputRules } from "@/features/shortcuts/useShortcutInputRules";
import {
  useEpisodeChatAction,
  useEpisodeChatActionState,
} from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeChatSocketState } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { EpisodeChatInputFooter } from "./EpisodeChatInputFooter";
import { useEpisodeChatInput } from "./useEpisodeChatInput";

export type WritingAreaProps = { isShortcutPanelVisible: boolean; onPressTriggerShortcut: () => void };

/** The room's draft with its buttons. */
export function WritingArea({ isShortcutPanelVisible, onPressTriggerShortcut }: WritingAreaProps) {
  const { input, chip } = useEpisodeChatActionState();
  const { setInput, setIsInputExpanded, setSelection } = useEpisodeChatAction();
  const { characterInfo, editingMessage } = useEpisodeChatDataState();
  const { hasDisabledChatInput } = useEpisodeChatSocketState();
  // After its ending a story takes no new message, but earlier ones can still be changed.
  const isDisabled = hasDisabledChatInput && !editingMessage;
  const { inputRef, selection, onEdit, ...field } = useEpisodeChatInput();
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

  // It may go while it is pulled up: the room's header would stay off.
  useEffect(() => () => setIsInputExpanded(false), [setIsInputExpanded]);

  // Above an input pulled up there would be no room for the panel.
  const makeRoom = useEffectEvent(() => height.collapseToDefault());
  useEffect(() => {
    if (isShortcutPanelVisible) makeRoom();
  }, [isShortcutPanelVisible]);

  return (
    <InputFrame
      inputRef={inputRef}
      value={input}
      // The reason why the story can't be played stands there.
      placeholder={characterInfo.isProhibited ? "" : "메시지 보내기"}
      onChangeText={(text) => {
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
