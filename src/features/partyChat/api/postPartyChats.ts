import type { NewPartyChat } from "@/features/partyChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { requestOnce } from "@/services/http/requestOnce";

export const postPartyChats = (data: NewPartyChat) =>
  requestOnce<{ partyChatId: string }>(ApiInstance.TavioGen, { url: "/party-chats", data });
