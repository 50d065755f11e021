import type { ChatRoomInfo } from "@/features/storyRooms/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

/** The person's latest room of a story; a failure or a record without `_id` means none. */
export const getChatByStoryId = (storyId: string) =>
  ApiInstance.TavioGen.get<ChatRoomInfo>(apiPath`/v3/chats/stories/${storyId}`);
