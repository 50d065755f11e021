import type { ChatRoomInfo } from "@/features/storyRooms/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { createOnce, forgetCreation } from "@/services/http/createOnce";

const URL = "/v3/chats";

type NewChat = {
  storyId: string;
  baseSetId?: string;
  chatProfileId?: string;
  isAutoRecommendUserNextMessage: boolean;
  isFromOnboardingRecommendation?: boolean;
};

export const postChat = (body: NewChat) => createOnce<ChatRoomInfo>(ApiInstance.TavioGen, URL, body);

/** Whoever is in a room has found what they began. */
export const forgetNewChat = () => forgetCreation(URL);
