import type { NewPartyChat } from "@/features/partyChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { createOnce } from "@/services/http/createOnce";
import { forgetCreations } from "@/services/http/creations";

const URL = "/party-chats";

export const postPartyChats = (party: NewPartyChat) =>
  createOnce<{ partyChatId: string }>(ApiInstance.TavioGen, URL, party);

/** Whoever is in a party, or has left one, has found what they opened. */
export const forgetNewParties = () => forgetCreations(URL);
