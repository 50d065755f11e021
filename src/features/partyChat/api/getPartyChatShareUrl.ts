/*
 * Fetches the share link of one party; `shareUrl` is a required field of the response.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getPartyChatShareUrl = ({ partyChatId }: { partyChatId: string }) =>
  ApiInstance.TavioGen.get<{ shareUrl: string }>(apiPath`/party-chats/${partyChatId}/share-url`);
