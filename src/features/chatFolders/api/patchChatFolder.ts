/*
 * Renames a folder; the id goes into the path, only the name into the body.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const patchChatFolder = ({ folderId, name }: { folderId: string; name: string }) =>
  ApiInstance.TavioGen.patch<void>(apiPath`/chat-folders/${folderId}`, { name });
