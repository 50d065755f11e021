import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** Takes a hub shortcut into the reader's own list. */
export const installShortcutCommand = ({ id }: { id: string }) =>
  ApiInstance.TavioGen.post(apiPath`/shortcut-commands/hub/${id}/import`);
