import type { ReactNode, Ref } from "react";
import { StyleSheet, type TextInput } from "react-native";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { TextArea } from "@/components/common/design/TextArea";

type Props = {
  inputRef?: Ref<TextInput>;
  editingContent: string;
  header?: ReactNode;
  bottomAbove?: ReactNode;
  bottomLeft?: ReactNode;
  isSaving?: boolean;
  onChangeText: (text: string) => void;
  onPressConfirm: () => void;
  onPressCancel: () => void;
};

const LONGEST = 2000;

const styles = StyleSheet.create({
  box: { borderRadius: 12 },
  header: { flexDirection: "column", alignItems: "stretch" },
  input: { maxHeight: 156 },
});

/** A comment that its writer changes, in its place. */
export function EditingCommentItem({
  inputRef,
  editingContent,
  header,
  bottomAbove,
  bottomLeft,
  isSaving = false,
  onChangeText,
  onPressConfirm,
  onPressCancel,
}: Props) {
  return (
    <TextArea.Container
      value={editingContent}
      onChangeText={onChangeText}
      maxLength={LONGEST}
      style={styles.box}
    >
      {header && <TextArea.Header style={styles.header}>{header}</TextArea.Header>}
      <TextArea.Input
        ref={inputRef}
        autoFocus
        scrollEnabled
        readOnly={isSaving}
        fontColor="primary"
        accessibilityLabel="댓글 수정"
        style={styles.input}
      />
      {bottomAbove}
      <TextArea.Footer justify="between" align="center">
        {bottomLeft ?? <HStack />}
        <HStack gap={8}>
          <Button variant="outline" size="default" label="취소" disabled={isSaving} onPress={onPressCancel} />
          <Button
            size="default"
            label="수정"
            loading={isSaving}
            disabled={editingContent === ""}
            onPress={onPressConfirm}
          />
        </HStack>
      </TextArea.Footer>
    </TextArea.Container>
  );
}
