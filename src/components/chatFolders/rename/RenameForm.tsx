/*
 * Edits a folder's name and sends the change. Keyboard and button both go through `rename`, which
 * reports the attempt, waits for the mutation and then reports success; closing the form is the
 * parent's task.
 */
import { useState } from "react";
import { FolderNameField } from "@/components/chatFolders/sheets/FolderNameField";
import { SheetButtons } from "@/components/chatFolders/sheets/SheetButtons";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { FieldsLocked } from "@/components/common/design/textInput/FieldsLocked";
import { useIsMounted } from "@/components/common/hooks/useIsMounted";
import { useRenameChatFolder } from "@/features/chatFolders/mutations";
import type { ChatFolder } from "@/features/chatFolders/records";

type Props = {
  folder: Pick<ChatFolder, "_id" | "name">;
  onCancel: () => void;
  onSubmit: (name: string) => void;
  /** `isOpen`: the reader still looks at the form. */
  onRenamed: (name: string, isOpen: boolean) => void;
};

export function RenameForm({ folder, onCancel, onSubmit, onRenamed }: Props) {
  // Seeded once from the folder, so typing survives later changes of the prop.
  const [text, setText] = useState(folder.name);
  const { mutateAsync: renameFolder, isPending } = useRenameChatFolder();
  const isMounted = useIsMounted();
  const name = text.trim();

  async function rename() {
    // Needed although the button is disabled for an empty name, because the keyboard's submit key
    // calls `rename` directly.
    if (!name || isPending) return;
    // Runs before the request, so attempts that fail are reported too.
    onSubmit(name);
    try {
      await renameFolder({ folderId: folder._id, name });
    } catch {
      // The reader has been told, and can go on typing.
      return;
    }
    // Reached only on success. The form may have unmounted during the await, so the parent gets
    // the state as it is now.
    onRenamed(name, isMounted());
  }
  return (
    <VStack>
      <VStack gap={16} ph={20} pt={12} pb={8}>
        <Typo size="lg" weight="semibold" accessibilityRole="header">
          보관함 이름 수정
        </Typo>
        <FieldsLocked value={isPending}>
          <FolderNameField name={text} onChangeName={setText} onSubmit={() => void rename()} hasHint />
        </FieldsLocked>
      </VStack>
      <SheetButtons
        secondary={{ label: "취소", disabled: isPending, onPress: onCancel }}
        primary={{ label: "확인", disabled: !name, loading: isPending, onPress: () => void rename() }}
      />
    </VStack>
  );
}
