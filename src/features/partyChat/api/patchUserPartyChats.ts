/*
 * Sends a member's profile, nested under `profile`. Pass the texts that stay the same too, since a
 * partial profile would not be merged.
 */
import type { PartyProfile } from "@/features/partyChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

type Params = { userPartyChatId: string; profile: PartyProfile };

/** Replaces the whole profile. */
export const patchUserPartyChats = ({ userPartyChatId, profile }: Params) =>
  ApiInstance.TavioGen.patch<void>(apiPath`/user-party-chats/${userPartyChatId}`, { profile });
