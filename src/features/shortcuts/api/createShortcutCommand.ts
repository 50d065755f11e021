import type { ShortcutCommand, ShortcutCommandFields } from "@/features/shortcuts/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { createOnce } from "@/services/http/createOnce";

export const createShortcutCommand = ({
  name,
  description,
  prompt,
  isPublic = false,
}: ShortcutCommandFields) =>
  createOnce<ShortcutCommand>(ApiInstance.TavioGen, "/shortcut-commands", {
    name,
    description,
    prompt,
    isPublic,
  });
