import type { ShortcutCommand } from "@/features/shortcuts/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** One of the reader's own shortcuts, with its prompt. */
export const getShortcutCommand = async ({ id }: { id: string }) => ({
  adminBlockedAt: null,
  ...(await ApiInstance.TavioGen.get<ShortcutCommand>(apiPath`/shortcut-commands/me/${id}`)),
});
