import { useOwnRoom } from "@/features/chat/useOwnRoom";
import { chatQueryKeys } from "@/features/storyRooms/chatQueryKeys";

/** A page that is opened later never begins with an old room. */
export const useGetChatByStoryId = (storyId: string, options?: { isWanted?: boolean }) =>
  useOwnRoom({ ...chatQueryKeys.getChatByStoryId(storyId), gcTime: 0 }, options);
