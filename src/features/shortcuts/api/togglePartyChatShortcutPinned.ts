import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** Flips the pin in one party chat. */
export const togglePartyChatShortcutPinned = ({ id, partyChatId }: { id: string; partyChatId: string }) =>
  ApiInstance.TavioGen.patch(apiPath`/shortcut-commands/${id}/party-chats/${partyChatId}/pinned`);
