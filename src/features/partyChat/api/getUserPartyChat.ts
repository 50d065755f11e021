/*
 * Fetches one membership by its own `userPartyChatId`, which is not the `partyChatId` of the party
 * it belongs to.
 */
import type { UserPartyChat } from "@/features/partyChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getUserPartyChat = ({ userPartyChatId }: { userPartyChatId: string }) =>
  ApiInstance.TavioGen.get<UserPartyChat>(apiPath`/user-party-chats/${userPartyChatId}`);
