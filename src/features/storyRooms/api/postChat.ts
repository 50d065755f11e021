/*
 * Opens a room for a story: the whole argument is the body, and the new room's info comes back.
 */
import type { ChatRoomInfo } from "@/features/storyRooms/records";
import { ApiInstance } from "@/services/http/ApiInstance";

type NewChat = {
  storyId: string;
  baseSetId?: string;
  chatProfileId?: string;
  isAutoRecommendUserNextMessage: boolean;
  isFromOnboardingRecommendation?: boolean;
};

export const postChat = (chat: NewChat) => ApiInstance.TavioGen.post<ChatRoomInfo>("/v3/chats", chat);
