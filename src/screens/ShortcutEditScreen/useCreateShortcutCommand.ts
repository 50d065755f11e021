import { useState } from "react";
import { beginShortcutCommand } from "@/features/shortcuts/api";
import type { ShortcutCommandFields } from "@/features/shortcuts/records";
import { type SaveOptions, useSaveShortcut } from "./useSaveShortcut";

/** For one form, which makes one shortcut. */
export function useCreateShortcutCommand(options: SaveOptions) {
  const [save] = useState(beginShortcutCommand);
  return useSaveShortcut({
    ...options,
    save: async (fields: ShortcutCommandFields) => (await save(fields))._id,
    actionType: "create",
    doneText: "단축어가 추가되었어요",
  });
}
