import { StyleSheet, View } from "react-native";
import { BlockedInputView } from "@/components/chat/input/BlockedInputView";
import { InputFrame } from "@/components/chat/input/InputFrame";
import { useExpandableInput } from "@/components/chat/input/useExpandableInput";
import { useColors } from "@/components/common/design/hooks/useColors";
import { keepFieldFocused } from "@/components/common/design/input/inputParts";
import { useIsTyping } from "@/components/common/hooks/useIsTyping";
import { getInertProps } from "@/components/common/layers/LayerContext";
import {
  usePartyChatAction,
  usePartyChatActionState,
} from "@/features/partyChat/contexts/PartyChatActionContext";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { useShortcutInputRules } from "@/features/shortcuts/useShortcutInputRules";
import { PartyChatActionButton } from "./PartyChatActionButton";
import { PartyChatEmojiList } from "./PartyChatEmojiList";
import { PartyChatInputFooter } from "./PartyChatInputFooter";
import { TypingLine } from "./TypingLine";
import { usePartyChatInput } from "./usePartyChatInput";

type Props = { isShortcutPanelVisible: boolean; onPressTriggerShortcut: () => void };

const styles = StyleSheet.create({
  bar: { borderTopWidth: 1 },
});

const BLOCKED_HEIGHT = 168;

/** Where a member writes, sends emojis and moves the turn along. */
export function PartyChatInput({ isShortcutPanelVisible, onPressTriggerShortcut }: Props) {
  const { colors } = useColors();
  const { blockedText, userTalkEnabled } = usePartyChatDataState();
  const isBlocked = blockedText !== undefined;
  const { input, chip, isShowingActionButton, actionButtonProps } = usePartyChatActionState();
  const { setInput, setSelection } = usePartyChatAction();
  const { inputRef, selection, onEdit, onPressAddAsterisk, ...field } = usePartyChatInput();
  const rules = useShortcutInputRules({
    input,
    setInput,
    chip,
    selection,
    setSelection,
    onSelectionChange: field.onSelectionChange,
  });
  const isTyping = useIsTyping(inputRef);
  const height = useExpandableInput({ isTyping });
  return (
    <View {...(!isBlocked && keepFieldFocused)} style={[styles.bar, { borderColor: colors.border }]}>
      <TypingLine />
      <View {...getInertProps(isBlocked)}>
        {isShowingActionButton && <PartyChatActionButton {...actionButtonProps} />}
        <PartyChatEmojiList />
        <InputFrame
          inputRef={inputRef}
          value={input}
          onChangeText={(text) => {
            onEdit();
            rules.onChangeText(text);
          }}
          placeholder={blockedText ? "" : userTalkEnabled ? "유저톡 보내기" : "플레이 메시지 보내기"}
          chip={chip}
          selection={selection}
          onSelectionChange={rules.onSelectionChange}
          onFocus={field.onFocus}
          onBlur={field.onBlur}
          isTyping={isTyping}
          isInBar
          height={height}
          onPressInput={field.onPressInput}
          footer={
            <PartyChatInputFooter
              isShortcutPanelVisible={isShortcutPanelVisible}
              onPressTriggerShortcut={onPressTriggerShortcut}
              onPressAddAsterisk={onPressAddAsterisk}
            />
          }
        />
      </View>
      {isBlocked && <BlockedInputView reason={blockedText} height={BLOCKED_HEIGHT} />}
    </View>
  );
}
