import type { PartyChatInfo } from "@/features/partyChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** Moves a party whose mode was retired to the one that takes its place. */
export const patchChatReplacementModel = (partyChatId: string) =>
  ApiInstance.TavioGen.patch<PartyChatInfo>(apiPath`/party-chats/${partyChatId}/apply-replacement-model`);
