import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** Moves a party to the newest version of its story. */
export const postApplyPartyChatSnapshot = (id: string) =>
  ApiInstance.TavioGen.post<unknown>(apiPath`/party-chats/${id}/snapshot/apply`, {});
