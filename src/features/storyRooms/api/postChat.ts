import type { ChatRoomInfo } from "@/features/storyRooms/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { createOnce } from "@/services/http/createOnce";
import { forgetCreationsBeside } from "@/services/http/creations";
import { chatPath } from "./chatPath";

type NewChat = {
  storyId: string;
  baseSetId?: string;
  chatProfileId?: string;
  isAutoRecommendUserNextMessage: boolean;
  isFromOnboardingRecommendation?: boolean;
};

export const postChat = (body: NewChat) => createOnce<ChatRoomInfo>(ApiInstance.TavioGen, "/v3/chats", body);

/** Whoever is in a room has found what they began. */
export const forgetNewChats = (chatId: string) => forgetCreationsBeside(chatPath(chatId));
