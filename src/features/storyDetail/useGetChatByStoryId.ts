import { useQuery } from "@tanstack/react-query";
import { chatQueryKeys } from "@/features/chat/chatQueryKeys";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

/** The reader's own room of a story, looked up each time the screen comes to the front. */
export function useGetChatByStoryId(storyId: string) {
  const isFocused = useIsScreenFocused();
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const { data, isError, isFetching } = useQuery({
    ...chatQueryKeys.getChatByStoryId(storyId),
    enabled: isFocused && isSignedIn && storyId !== "",
    refetchOnMount: "always",
    staleTime: 0,
    gcTime: 0,
  });
  return { recentChat: isError ? undefined : data, isLookingUp: isFetching };
}
