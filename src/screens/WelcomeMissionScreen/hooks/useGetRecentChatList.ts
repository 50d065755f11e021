/*
 * Provides the list of recent chats without duplicates, loaded by hand and not by the query
 * itself.
 */
import { useQuery } from "@tanstack/react-query";
import { useEffect } from "react";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { getUniqueChatList } from "@/features/storyRooms/api/getUniqueChatList";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";

/** The stories played last, asked for anew whenever the screen comes to the front. */
export function useGetRecentChatList() {
  const isFocused = useIsScreenFocused();
  const userProfile = useUserProfileStore((state) => state.userProfile);
  // Disabled, so mounting sends no request; refetch works regardless of that flag.
  const { data, isLoading, refetch } = useQuery({ ...homeQueryKeys.getRecentChatList, enabled: false });
  // Runs when focus returns or the profile changes. Without a profile nothing is requested.
  useEffect(() => {
    if (isFocused && userProfile) void refetch();
  }, [isFocused, userProfile, refetch]);
  return { chatList: getUniqueChatList(data?.chats), isLoading };
}
