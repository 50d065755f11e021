/*
 * Edits a room's title in a sheet and closes it after a successful save. The typed title and the
 * saving flag live here; the save itself is the caller's `onPressConfirm`, whose boolean decides
 * between closing and unlocking the form.
 */
import { useState } from "react";
import { Platform, StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { Input } from "@/components/common/design/Input";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { FieldsLocked } from "@/components/common/design/textInput/TextInputProps";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";

const LONGEST_TITLE = 32;
const styles = StyleSheet.create({ button: { flex: 1 } });

type Props = {
  initialTitle: string;
  /** Tells whether the new title was saved. */
  onPressConfirm: (title: string) => Promise<boolean>;
};

/** Renames a room. What was typed stays until it is saved. */
export function ChatTitleEditBottomSheet({ initialTitle, onPressConfirm }: Props) {
  const { hide } = useCustomScreenTrueSheet();
  const [title, setTitle] = useState(initialTitle);
  const [isSaving, setIsSaving] = useState(false);
  // An exact comparison: an added space counts as a change, and typing the old title back disables
  // saving again.
  const isUnchanged = title === initialTitle;

  async function confirm() {
    // The keyboard's submit key also calls this and does not pass through the button, so its
    // disabled and loading states are not enough.
    if (isUnchanged || isSaving) return;
    setIsSaving(true);
    // After a success `isSaving` stays true while the sheet closes, which keeps a second submit
    // out. A false result unlocks the field with the typed title intact.
    if (await onPressConfirm(title)) await hide();
    else setIsSaving(false);
  }

  return (
    <VStack gap={20} ph={20} pt={32} pb={8}>
      <Typo size="xl" weight="bold" role="heading">
        채팅방 이름 수정
      </Typo>
      <FieldsLocked value={isSaving}>
        <Input
          autoFocus={Platform.OS !== "web"}
          accessibilityLabel="채팅방 이름"
          value={title}
          onChangeText={setTitle}
          maxLength={LONGEST_TITLE}
          onSubmitEditing={confirm}
        />
      </FieldsLocked>
      <HStack gap={8}>
        <View style={styles.button}>
          <Button variant="secondary" size="large" label="취소" onPress={() => void hide()} />
        </View>
        <View style={styles.button}>
          <Button size="large" label="저장하기" disabled={isUnchanged} loading={isSaving} onPress={confirm} />
        </View>
      </HStack>
    </VStack>
  );
}
