/*
 * Fetches one page of a party's messages: `partyChatId` goes into the path, and the rest, cursor
 * fields and optional `phase`, becomes the query.
 */
import type { PartyMessage, PartyMessagePage } from "@/features/partyChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/pagedQueries";

type Params = CursorParams & { partyChatId: string; phase?: PartyMessage["phase"] };

export const getPartyChatMessageList = ({ partyChatId, ...params }: Params) =>
  ApiInstance.TavioGen.get<PartyMessagePage>(apiPath`/party-chats/${partyChatId}/messages`, { params });
