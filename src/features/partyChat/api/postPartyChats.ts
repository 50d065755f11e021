import type { NewPartyChat } from "@/features/partyChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";

/** With the same `writeKey` the party is opened once. */
export const postPartyChats = (party: NewPartyChat, writeKey: string) =>
  ApiInstance.TavioGen.post<{ partyChatId: string }>("/party-chats", party, {
    headers: { "Idempotency-Key": writeKey },
  });
