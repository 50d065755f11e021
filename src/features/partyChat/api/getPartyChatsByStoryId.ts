/*
 * Shares its path with the paged `getPartyChats`, but filters by `storyId` and expects an optional
 * `partyChats` array.
 */
import type { PartyChatInfo } from "@/features/partyChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getPartyChatsByStoryId = (storyId: string) =>
  ApiInstance.TavioGen.get<{ partyChats?: PartyChatInfo[] }>("/party-chats", { params: { storyId } });
