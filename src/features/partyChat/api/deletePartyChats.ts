import { ApiInstance } from "@/services/http/ApiInstance";
import { forgetNewParties } from "./postPartyChats";

/** Ends the reader's memberships; a host's parties end with them. */
export function deletePartyChats(userPartyChatIds: string[]) {
  forgetNewParties();
  return ApiInstance.TavioGen.post<void>("/user-party-chats/delete", { userPartyChatIds });
}
