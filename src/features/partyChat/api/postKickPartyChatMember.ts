/*
 * Removes a member from a party: the path names the party, the body names the member by membership
 * id.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

type Params = { partyChatId: string; userPartyChatId: string };

export const postKickPartyChatMember = ({ partyChatId, userPartyChatId }: Params) =>
  ApiInstance.TavioGen.post<void>(apiPath`/party-chats/${partyChatId}/kick`, { userPartyChatId });
