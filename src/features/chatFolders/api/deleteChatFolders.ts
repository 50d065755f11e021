/*
 * Deletes several folders with one request that carries their ids.
 */
import { ApiInstance } from "@/services/http/ApiInstance";

export const deleteChatFolders = (body: { folderIds: string[] }) =>
  ApiInstance.TavioGen.delete<void>("/chat-folders", { data: body });
