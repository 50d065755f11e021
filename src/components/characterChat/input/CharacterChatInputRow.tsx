/*
 * Lays out a left button, a growing text field with an asterisk button inside it, and a send
 * button. Text and selection are controlled by the parent, while the caret hook stands between the
 * wanted selection and the one the field gets. The only state held here is whether the text has
 * outgrown one line, which decides how the buttons are aligned.
 */
import Asterisk from "lucide-react-native/icons/asterisk";
import { type ReactNode, type RefObject, useState } from "react";
import { StyleSheet, type TextInput, type TextInputSelectionChangeEvent, View } from "react-native";
import { Input } from "@/components/common/design/Input";
import { keepFieldFocused } from "@/components/common/design/input/inputParts";
import type { TextSelection } from "@/components/common/design/textInput/TextInputProps";
import { useCaretRequest } from "@/components/common/design/textInput/useCaretRequest";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useFocusAfterKeyboardSubmit } from "@/components/common/layers/focus";

type Props = {
  inputRef: RefObject<TextInput | null>;
  value: string;
  placeholder?: string;
  onChangeText: (text: string) => void;
  selection: TextSelection;
  onSelectionChange: (event: TextInputSelectionChangeEvent) => void;
  onPressAddAsterisk: () => void;
  /** Before the text. */
  leftButton: ReactNode;
  /**
   * Wrapped in a view that carries the keepFieldFocused props; the left button has no such
   * wrapper.
   */
  sendButton: ReactNode;
};

/** No line is higher, and two always are. */
const ONE_LINE = 30;

/**
 * The later entry of the style array wins, so grown replaces the centered alignment of row and the
 * buttons move to the foot of a tall field.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
  grown: { alignItems: "flex-end" },
  field: { flex: 1 },
  marker: { alignSelf: "center" },
});

/** Where somebody writes to a character. */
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
}: Props) {
  // Set from each measured content height, so it also returns to false when text is deleted. The
  // comparison is strict: a height of 30 still counts as one line, 31 does not.
  const [hasGrown, setHasGrown] = useState(false);
  useFocusAfterKeyboardSubmit(inputRef, value);
  // The parent's selection is only what is wanted; the field itself is given caret.selection.
  // Moves of the caret go to the hook first, which holds the parent's handler as onMove.
  const caret = useCaretRequest({ value, wanted: selection, onMove: onSelectionChange });
  return (
    <View style={[styles.row, hasGrown && styles.grown]}>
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
            // The parent takes the new text before the caret hook is told to follow the change;
            // followChange belongs after it.
            onChangeText(text);
            caret.followChange();
          }}
          selection={caret.selection}
          onSelectionChange={caret.onSelectionChange}
          onContentSizeChange={({ nativeEvent }) => setHasGrown(nativeEvent.contentSize.height > ONE_LINE)}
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
