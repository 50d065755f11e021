import { ApiInstance } from "@/services/http/ApiInstance";

/** Ends the user's memberships; a host's parties end with them. */
export const deletePartyChats = (userPartyChatIds: string[]) =>
  ApiInstance.TavioGen.post<void>("/user-party-chats/delete", { userPartyChatIds });
