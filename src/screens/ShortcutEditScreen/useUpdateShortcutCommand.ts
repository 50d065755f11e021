/*
 * Saves an edited shortcut through the shared save hook. The id comes in with the fields and is
 * handed back as the result once the update succeeds.
 */
import { updateShortcutCommand } from "@/features/shortcuts/api";
import type { ShortcutCommandFields } from "@/features/shortcuts/records";
import { type SaveOptions, useSaveShortcut } from "./useSaveShortcut";

export const useUpdateShortcutCommand = (options: SaveOptions) =>
  useSaveShortcut({
    ...options,
    async save(fields: ShortcutCommandFields & { id: string }) {
      await updateShortcutCommand(fields);
      return fields.id;
    },
    actionType: "edit",
    doneText: "수정한 내용이 정상적으로 반영되었어요",
  });
