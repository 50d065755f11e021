/*
 * Keeps a draft of the title and saves it through `onConfirm`, from either the keyboard or the
 * check button. While the promise is pending the field is read-only, and a rejection unlocks it
 * for another try. After success it stays locked, because the owner then removes the editor.
 */
import Check from "lucide-react-native/icons/check";
import X from "lucide-react-native/icons/x";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Input } from "@/components/common/design/Input";
import { HStack } from "@/components/common/design/stacks/HStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

const MAX_TITLE_LENGTH = 32;
const styles = StyleSheet.create({ field: { flex: 1 } });

type Props = {
  title: string;
  /** Rejects if the title is invalid. The text stays in the field. */
  onConfirm: (title: string) => Promise<void>;
  onCancel: () => void;
};

/** Text field for renaming a chat in its row. */
export function ChatRoomTitleEditor({ title, onConfirm, onCancel }: Props) {
  // `title` is read at mount only, so a later change to it does not overwrite the draft.
  const [text, setText] = useState(title);
  const [isSaving, setSaving] = useState(false);

  async function confirm() {
    // The check button is disabled while saving, but submitting from the keyboard also leads here
    // and must not save twice.
    if (isSaving) return;
    setSaving(true);
    try {
      // The text is sent as typed, even if empty or unchanged, so `onConfirm` has to judge it.
      await onConfirm(text);
    } catch {
      // The mutation shows the error.
      setSaving(false);
    }
  }
  return (
    <HStack alignItems="center" gap={12}>
      <View style={styles.field}>
        <Input
          autoFocus
          readOnly={isSaving}
          accessibilityLabel="채팅방 이름"
          value={text}
          onChangeText={setText}
          maxLength={MAX_TITLE_LENGTH}
          clearable={false}
          size="sm"
          // Keep the focus, so that an invalid name can be corrected.
          blurOnSubmit={false}
          onSubmitEditing={confirm}
          onKeyPress={({ nativeEvent }) => nativeEvent.key === "Escape" && onCancel()}
        />
      </View>
      <ThemedIcon.Pressable
        role="button"
        accessibilityLabel="이름 저장"
        color="lineGray1"
        hitSlop={4}
        disabled={isSaving}
        onPress={confirm}
      >
        <Check />
      </ThemedIcon.Pressable>
      <ThemedIcon.Pressable
        role="button"
        accessibilityLabel="이름 변경 취소"
        color="lineGray1"
        hitSlop={4}
        onPress={onCancel}
      >
        <X />
      </ThemedIcon.Pressable>
    </HStack>
  );
}
