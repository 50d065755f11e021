import { useOwnRoom } from "@/features/chat/rooms";
import { chatQueryKeys } from "@/features/storyChat/queries";

/** Not cached, so that a reopened page doesn't show an old chat. */
export const useGetChatByStoryId = (storyId: string, options?: { isWanted?: boolean }) =>
  useOwnRoom({ ...chatQueryKeys.getChatByStoryId(storyId), gcTime: 0 }, options);
