import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** Moves a character chat to the newest version of its character. */
export const postApplyCharacterChatSnapshot = (id: string) =>
  ApiInstance.TavioGen.post<unknown>(apiPath`/character-chats/${id}/snapshot/apply`, {});
