/*
 * Fetches the `PartyChatEntered` record of one party; the id is part of the path, not a query
 * parameter.
 */
import type { PartyChatEntered } from "@/features/partyChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getPartyChatEnteredValidation = ({ partyChatId }: { partyChatId: string }) =>
  ApiInstance.TavioGen.get<PartyChatEntered>(apiPath`/party-chats/${partyChatId}/entered`);
