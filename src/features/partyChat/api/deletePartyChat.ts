import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** Ends the user's membership; a host's party ends with it. */
export const deletePartyChat = ({ userPartyChatId }: { userPartyChatId: string }) =>
  ApiInstance.TavioGen.delete<void>(apiPath`/user-party-chats/${userPartyChatId}`);
