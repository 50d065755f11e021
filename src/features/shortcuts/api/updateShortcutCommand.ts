/*
 * Replaces a shortcut's four fields at once; without isPublic it is saved as private, so pass the
 * current value.
 */
import type { ShortcutCommandFields } from "@/features/shortcuts/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const updateShortcutCommand = ({
  id,
  name,
  description,
  prompt,
  isPublic = false,
}: ShortcutCommandFields & { id: string }) =>
  ApiInstance.TavioGen.put(apiPath`/shortcut-commands/${id}`, { name, description, prompt, isPublic });
