/*
 * Changes a party's `chatModelId`, the one field that the type lets through; the id is split off,
 * so the body holds only changes.
 */
import type { PartyChatInfo } from "@/features/partyChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

type Params = { partyChatId: string } & Partial<Pick<PartyChatInfo, "chatModelId">>;

/** For the host only. */
export const patchPartyChats = ({ partyChatId, ...body }: Params) =>
  ApiInstance.TavioGen.patch<void>(apiPath`/party-chats/${partyChatId}`, body);
