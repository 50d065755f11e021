import { chatQueryKeys } from "@/features/chat/chatQueryKeys";
import { useOwnRoom } from "@/features/chat/useOwnRoom";

/** A page that is opened later never begins with an old room. */
export const useGetChatByStoryId = (storyId: string) =>
  useOwnRoom({ ...chatQueryKeys.getChatByStoryId(storyId), gcTime: 0 });
