/*
 * Fetches the members of one party; `members` is optional, so callers must handle a response
 * without the list.
 */
import type { PartyChatMember } from "@/features/partyChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getPartyChatMembers = ({ partyChatId }: { partyChatId: string }) =>
  ApiInstance.TavioGen.get<{ members?: PartyChatMember[] }>(apiPath`/party-chats/${partyChatId}/members`);
