/*
 * Fetches one party by its id, typed as `PartyChatInfo`; the id goes into the path.
 */
import type { PartyChatInfo } from "@/features/partyChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getPartyChat = ({ partyChatId }: { partyChatId: string }) =>
  ApiInstance.TavioGen.get<PartyChatInfo>(apiPath`/party-chats/${partyChatId}`);
