/*
 * Renames a folder in a sheet and logs how the sheet was left. `RenameForm` owns the text and the
 * request, while `RenameChatFolderModal` owns logging and closing. On success the form reports the
 * name and whether it is still mounted; the modal tells its caller first and then closes. The
 * `hasRenamed` ref links the two ways out, so that a close after a rename is not logged as a
 * cancel.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { FieldsLocked } from "@/components/common/design/textInput/TextInputProps";
import { useIsMounted } from "@/components/common/hooks/useIsMounted";
import { ChatFolderAnalytics } from "@/features/chatFolders/ChatFolderAnalytics";
import { useRenameChatFolder } from "@/features/chatFolders/mutations";
import type { ChatFolder } from "@/features/chatFolders/records";
import { FolderNameField, FolderSheet, SheetButtons, useLastPresent } from "./FolderSheet";

type RenameFormProps = {
  folder: Pick<ChatFolder, "_id" | "name">;
  onCancel: () => void;
  onSubmit: (name: string) => void;
  /** `isOpen` is false if the user has closed the form. */
  onRenamed: (name: string, isOpen: boolean) => void;
};

function RenameForm({ folder, onCancel, onSubmit, onRenamed }: RenameFormProps) {
  // The folder's name only seeds the state; a later change of the prop does not overwrite what the
  // user has typed.
  const [text, setText] = useState(folder.name);
  const { mutateAsync: renameFolder, isPending } = useRenameChatFolder();
  const isMounted = useIsMounted();
  // The field keeps the raw text and only the trimmed name is sent: " Work " is submitted as
  // "Work", and text made of spaces counts as empty.
  const name = text.trim();

  async function rename() {
    // The keyboard's submit key calls this too, without passing the button's disabled state, so
    // empty names and repeated submits are stopped here.
    if (!name || isPending) return;
    onSubmit(name);
    try {
      await renameFolder({ folderId: folder._id, name });
    } catch {
      // The mutation shows the error. Keep the form open.
      return;
    }
    // Mounting is checked after the await, because the form may have gone while the request ran.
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

type Props = {
  visible: boolean;
  folder: Pick<ChatFolder, "_id" | "name"> | null;
  onClose: () => void;
  /** Called before the sheet closes. */
  onRenamed?: (name: string) => void;
};

export function RenameChatFolderModal({ visible, folder, onClose, onRenamed }: Props) {
  const lastFolder = useLastPresent(folder);
  // A ref, since `dismiss` must see the new value at once and no render depends on it.
  const hasRenamed = useRef(false);
  const log = (event: string, properties: object) =>
    lastFolder && ChatFolderAnalytics.logEvent(event, { folder_id: lastFolder._id, ...properties });

  // Clears the mark of an earlier rename; otherwise the next cancel would go unlogged.
  const open = useEffectEvent(() => {
    hasRenamed.current = false;
    log("imp_folder_rename_modal", { folder_name: lastFolder?.name });
  });
  useEffect(() => {
    if (visible) open();
  }, [visible]);

  // Cancel events are logged here alone. The cancel button calls `onClose` directly and adds no
  // event of its own.
  function dismiss() {
    if (!hasRenamed.current)
      log("click_folder_rename_modal_btn", { btn_type: "cancel", folder_name: lastFolder?.name });
    onClose();
  }
  return (
    <FolderSheet visible={visible} label="보관함 이름 수정" onDismiss={dismiss}>
      {lastFolder && (
        <RenameForm
          folder={lastFolder}
          onCancel={onClose}
          onSubmit={(name) => log("click_folder_rename_modal_btn", { btn_type: "rename", folder_name: name })}
          onRenamed={(name, isOpen) => {
            // The caller hears of the new name even if the form has gone. Only closing is skipped
            // then, so a late success does not call `onClose` again. The ref is set before
            // `onClose` so that a dismissal that follows finds it.
            onRenamed?.(name);
            if (!isOpen) return;
            hasRenamed.current = true;
            onClose();
          }}
        />
      )}
    </FolderSheet>
  );
}
