import { ApiInstance } from "@/services/http/ApiInstance";

export type MoveChats = {
  chatIds: string[];
  /** Null takes them out of every folder. */
  targetFolderId: string | null;
};

export const patchMoveChats = (body: MoveChats) =>
  ApiInstance.TavioGen.patch<void>("/chat-folders/chats/move", body);
