/*
 * Deletes several rooms in one POST, their ids in the body.
 */
import { ApiInstance } from "@/services/http/ApiInstance";

export const deleteChats = (chatIds: string[]) =>
  ApiInstance.TavioGen.post<void>("/v3/chats/delete", { chatIds });
