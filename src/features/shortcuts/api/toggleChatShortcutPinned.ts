import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** Flips the pin in one story chat. */
export const toggleChatShortcutPinned = ({ id, chatId }: { id: string; chatId: string }) =>
  ApiInstance.TavioGen.patch(apiPath`/shortcut-commands/${id}/chats/${chatId}/pinned`);
