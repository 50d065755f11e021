import { createShortcutCommand } from "@/features/shortcuts/api";
import type { ShortcutCommandFields } from "@/features/shortcuts/records";
import { useUnanswered } from "@/services/http/useUnanswered";
import { type SaveOptions, useSaveShortcut } from "./useSaveShortcut";

export function useCreateShortcutCommand(options: SaveOptions) {
  const unanswered = useUnanswered();
  return useSaveShortcut({
    ...options,
    save: async (fields: ShortcutCommandFields) => (await createShortcutCommand(fields, unanswered))._id,
    actionType: "create",
    doneText: "단축어가 추가되었어요",
  });
}
