import type { NewPartyChat } from "@/features/partyChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";

/** With the same `writeKey` the party is opened once. */
export const postPartyChats = (body: NewPartyChat, writeKey: string) =>
  ApiInstance.TavioGen.post<{ partyChatId: string }>("/party-chats", body, {
    headers: { "Idempotency-Key": writeKey },
  });
