/*
 * Deletes one shortcut by its id; beginShortcutCommand also uses it on shortcuts it created.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const deleteShortcutCommand = ({ id }: { id: string }) =>
  ApiInstance.TavioGen.delete(apiPath`/shortcut-commands/${id}`);
