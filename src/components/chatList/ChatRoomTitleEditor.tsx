import Check from "lucide-react-native/icons/check";
import X from "lucide-react-native/icons/x";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Input } from "@/components/common/design/Input";
import { HStack } from "@/components/common/design/stacks/HStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

const LONGEST_TITLE = 32;
const styles = StyleSheet.create({ field: { flex: 1 } });

type Props = {
  title: string;
  /** Fails when the title was refused: what was typed stays. */
  onConfirm: (title: string) => Promise<void>;
  onCancel: () => void;
};

/** Takes the place of a row's title while it is renamed. */
export function ChatRoomTitleEditor({ title, onConfirm, onCancel }: Props) {
  const [text, setText] = useState(title);
  const [isSaving, setSaving] = useState(false);

  async function confirm() {
    if (isSaving) return;
    setSaving(true);
    try {
      await onConfirm(text);
    } catch {
      // The reader has been told.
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
          maxLength={LONGEST_TITLE}
          clearable={false}
          size="sm"
          // A refused name is put right where it stands.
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
