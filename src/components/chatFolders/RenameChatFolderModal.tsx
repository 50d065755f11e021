import { useEffect, useEffectEvent, useRef } from "react";
import { ChatFolderAnalytics } from "@/features/chatFolders/ChatFolderAnalytics";
import type { ChatFolder } from "@/features/chatFolders/records";
import { RenameForm } from "./rename/RenameForm";
import { FolderSheet } from "./sheets/FolderSheet";
import { useLastPresent } from "./sheets/useLastPresent";

type Props = {
  visible: boolean;
  folder: Pick<ChatFolder, "_id" | "name"> | null;
  onClose: () => void;
  /** Before it closes. */
  onRenamed?: (name: string) => void;
};

export function RenameChatFolderModal({ visible, folder, onClose, onRenamed }: Props) {
  const shown = useLastPresent(folder);
  const hasRenamed = useRef(false);
  const log = (event: string, properties: object) =>
    shown && ChatFolderAnalytics.logEvent(event, { folder_id: shown._id, ...properties });

  const open = useEffectEvent(() => {
    hasRenamed.current = false;
    log("imp_folder_rename_modal", { folder_name: shown?.name });
  });
  useEffect(() => {
    if (visible) open();
  }, [visible]);

  function dismiss() {
    if (!hasRenamed.current)
      log("click_folder_rename_modal_btn", { btn_type: "cancel", folder_name: shown?.name });
    onClose();
  }
  return (
    <FolderSheet visible={visible} label="보관함 이름 수정" onDismiss={dismiss}>
      {shown && (
        <RenameForm
          folder={shown}
          onCancel={onClose}
          onSubmit={(name) => log("click_folder_rename_modal_btn", { btn_type: "rename", folder_name: name })}
          onRenamed={(name, isOpen) => {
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
