/*
 * Sends the party's id and the profile together as the body, and yields the membership, which has
 * its own id.
 */
import type { PartyProfile, UserPartyChat } from "@/features/partyChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";

type Params = { partyChatId: string; profile: PartyProfile };

/** Joins a party. */
export const postUserPartyChats = (body: Params) =>
  ApiInstance.TavioGen.post<UserPartyChat>("/user-party-chats", body);
