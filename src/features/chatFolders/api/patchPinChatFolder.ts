/*
 * Pins one folder, which is named in the path, without a body.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const patchPinChatFolder = (folderId: string) =>
  ApiInstance.TavioGen.patch<void>(apiPath`/chat-folders/${folderId}/pin`);
