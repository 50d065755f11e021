/*
 * Deletes one folder, which is named in the path.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const deleteChatFolder = (folderId: string) =>
  ApiInstance.TavioGen.delete<void>(apiPath`/chat-folders/${folderId}`);
