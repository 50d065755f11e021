/*
 * Posts a new shortcut and gives back the stored record; it is private unless isPublic is passed.
 */
import type { ShortcutCommand, ShortcutCommandFields } from "@/features/shortcuts/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const createShortcutCommand = ({
  name,
  description,
  prompt,
  isPublic = false,
}: ShortcutCommandFields) =>
  ApiInstance.TavioGen.post<ShortcutCommand>("/shortcut-commands", { name, description, prompt, isPublic });
