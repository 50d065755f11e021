/*
 * Creates a shortcut through the shared save hook, taking the new shortcut's id from the _id of
 * the server's answer.
 */
import { createShortcutCommand } from "@/features/shortcuts/api";
import type { ShortcutCommandFields } from "@/features/shortcuts/records";
import { type SaveOptions, useSaveShortcut } from "./useSaveShortcut";

export const useCreateShortcutCommand = (options: SaveOptions) =>
  useSaveShortcut({
    ...options,
    save: async (fields: ShortcutCommandFields) => (await createShortcutCommand(fields))._id,
    actionType: "create",
    doneText: "단축어가 추가되었어요",
  });
