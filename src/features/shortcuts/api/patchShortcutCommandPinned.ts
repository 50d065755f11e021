import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** Flips the pin in the reader's own list. */
export const patchShortcutCommandPinned = ({ id }: { id: string }) =>
  ApiInstance.TavioGen.patch(apiPath`/shortcut-commands/${id}/pinned`);
