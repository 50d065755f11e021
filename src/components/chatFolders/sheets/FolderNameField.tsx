/*
 * Wraps the text input for folder names and keeps them within the limit, so the parent never
 * receives a longer text from typing or pasting.
 */
import { useState } from "react";
import { Input } from "@/components/common/design/Input";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import {
  CHAT_FOLDER_NAME_MAX_LENGTH,
  clampToMaxLength,
  isOverMaxLength,
} from "@/features/chatFolders/mutations";

type Props = { name: string; onChangeName: (name: string) => void; onSubmit: () => void; hasHint?: boolean };

/** A folder's name: what goes over the limit is cut off, with a word on why. */
export function FolderNameField({ name, onChangeName, onSubmit, hasHint = false }: Props) {
  // Only ever set to true: once something was cut, the hint stays while the field is mounted, even
  // if the text gets shorter.
  const [wasCut, setWasCut] = useState(false);
  return (
    <VStack gap={8}>
      <Input
        autoFocus
        accessibilityLabel="보관함 이름"
        placeholder="이름을 입력하세요"
        value={name}
        onChangeText={(text) => {
          // Tests the raw text, since the clamped one no longer shows that anything was cut.
          if (isOverMaxLength(text)) setWasCut(true);
          onChangeName(clampToMaxLength(text));
        }}
        returnKeyType="done"
        onSubmitEditing={onSubmit}
      />
      {hasHint && wasCut && (
        <Typo size="xs" fontColor="brandStroke" role="status">
          {`최대 ${CHAT_FOLDER_NAME_MAX_LENGTH}자까지 입력할 수 있어요`}
        </Typo>
      )}
    </VStack>
  );
}
