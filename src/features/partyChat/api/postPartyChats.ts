/*
 * Creates a party from the given record and yields only the new party's id.
 */
import type { NewPartyChat } from "@/features/partyChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const postPartyChats = (party: NewPartyChat) =>
  ApiInstance.TavioGen.post<{ partyChatId: string }>("/party-chats", party);
