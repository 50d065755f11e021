import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import { forgetNewParties } from "./postPartyChats";

/** Ends the reader's membership; a host's party ends with it. */
export function deletePartyChat({ userPartyChatId }: { userPartyChatId: string }) {
  forgetNewParties();
  return ApiInstance.TavioGen.delete<void>(apiPath`/user-party-chats/${userPartyChatId}`);
}
