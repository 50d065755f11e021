/*
 * Fetches the reader's own shortcuts, wrapped in an object under items.
 */
import type { ShortcutCommand } from "@/features/shortcuts/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getMyShortcutCommands = () =>
  ApiInstance.TavioGen.get<{ items: ShortcutCommand[] }>("/shortcut-commands/me");
