/*
 * Lays out the message field between a left button and a send button, and defines the round send
 * button with its four looks. The row is controlled: text and selection come in as props, and
 * changes go back through callbacks. Its own state is whether the content has outgrown one line,
 * which moves the buttons to the bottom. useCaretRequest stands between the selection prop and the
 * field, so its handlers have to stay wired to the same input.
 */
import ArrowUp from "lucide-react-native/icons/arrow-up";
import Asterisk from "lucide-react-native/icons/asterisk";
import Check from "lucide-react-native/icons/check";
import { type ReactNode, type RefObject, useState } from "react";
import { StyleSheet, type TextInput, type TextInputSelectionChangeEvent, View } from "react-native";
import { AutoPlayIcon, RoundButton } from "@/components/chat/input/InputButtons";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Input } from "@/components/common/design/Input";
import { keepFieldFocused } from "@/components/common/design/inputParts";
import type { TextSelection } from "@/components/common/design/textInput/TextInputProps";
import { useCaretRequest } from "@/components/common/design/textInput/useCaretRequest";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useFocusAfterKeyboardSubmit } from "@/components/common/layers/focus";

type CharacterChatInputRowProps = {
  inputRef: RefObject<TextInput | null>;
  value: string;
  placeholder?: string;
  onChangeText: (text: string) => void;
  /**
   * The selection the owner asks for. The field itself gets caret.selection, which useCaretRequest
   * derives from this and the value.
   */
  selection: TextSelection;
  onSelectionChange: (event: TextInputSelectionChangeEvent) => void;
  onPressAddAsterisk: () => void;
  leftButton: ReactNode;
  sendButton: ReactNode;
};

/** Higher content has several lines. */
const SINGLE_LINE_HEIGHT = 30;

/**
 * In the row's style array multiline comes after row, so its alignItems wins and the buttons stay
 * level with the bottom of a growing field.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
  multiline: { alignItems: "flex-end" },
  field: { flex: 1 },
  marker: { alignSelf: "center" },
});

export function CharacterChatInputRow({
  inputRef,
  value,
  placeholder = "메시지 보내기",
  onChangeText,
  selection,
  onSelectionChange,
  onPressAddAsterisk,
  leftButton,
  sendButton,
}: CharacterChatInputRowProps) {
  // Follows the measured content height: 30 or less counts as one line, 50 as several. It returns
  // to false when the text shrinks again.
  const [isMultiline, setIsMultiline] = useState(false);
  useFocusAfterKeyboardSubmit(inputRef, value);
  const caret = useCaretRequest({ value, wanted: selection, onMove: onSelectionChange });
  return (
    <View style={[styles.row, isMultiline && styles.multiline]}>
      {leftButton}
      <View style={styles.field}>
        <Input
          ref={inputRef}
          multiline
          borderRadius={20}
          clearable={false}
          focusShadow={false}
          placeholder={placeholder}
          accessibilityLabel="메시지"
          value={value}
          onChange={caret.keepChange}
          onChangeText={(text) => {
            // The owner receives the new text first, and only then is the caret told to follow the
            // change.
            onChangeText(text);
            caret.followChange();
          }}
          selection={caret.selection}
          onSelectionChange={caret.onSelectionChange}
          onContentSizeChange={({ nativeEvent }) =>
            setIsMultiline(nativeEvent.contentSize.height > SINGLE_LINE_HEIGHT)
          }
          rightElement={
            <ThemedIcon.Pressable
              role="button"
              accessibilityLabel="상황 추가"
              hitSlop={6}
              color="lineGray1"
              width={16}
              onPress={onPressAddAsterisk}
              style={styles.marker}
            >
              <Asterisk />
            </ThemedIcon.Pressable>
          }
        />
      </View>
      <View {...keepFieldFocused}>{sendButton}</View>
    </View>
  );
}

/**
 * Declared as const so that each color stays a literal key, which lets colors[color] type-check,
 * and so that the keys can serve as the mode type. The button measures 32 points, so an icon of 32
 * fills it, while the arrow and the check mark leave a margin.
 */
const MODES = {
  send: { label: "보내기", Icon: ArrowUp, size: 22, color: "primary" },
  confirm: { label: "수정 완료", Icon: Check, size: 16, color: "primary" },
  play: { label: "이어서 진행", Icon: AutoPlayIcon, size: 32, color: "brand" },
  streaming: { label: "답변을 쓰는 중", Icon: AutoPlayIcon, size: 32, color: "brand" },
} as const;

type CharacterChatSendButtonProps = { mode: keyof typeof MODES; isDisabled: boolean; onPress: () => void };

export function CharacterChatSendButton({ mode, isDisabled, onPress }: CharacterChatSendButtonProps) {
  const { colors } = useColors();
  const { label, Icon, size, color } = MODES[mode];
  // Streaming disables the button whatever isDisabled says, so callers need not combine the two
  // themselves.
  return (
    <RoundButton
      label={label}
      size={32}
      shadow="shadow-xs"
      color={colors[color]}
      isDisabled={isDisabled || mode === "streaming"}
      onPress={onPress}
    >
      <Icon width={size} height={size} color={colors.primaryForeground} />
    </RoundButton>
  );
}
