/*
 * Pins a membership; the `POST` has no body, so the path says everything.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const postPinUserPartyChat = (userPartyChatId: string) =>
  ApiInstance.TavioGen.post<void>(apiPath`/user-party-chats/${userPartyChatId}/pin`);
