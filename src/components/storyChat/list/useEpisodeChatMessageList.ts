import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { ChatMessageListSortOrder } from "@/features/storyChat/enums";
import { useGetEpisodeChatMessageList } from "@/features/storyChat/messages/useGetEpisodeChatMessageList";
import type { ChatMessage } from "@/features/storyChat/records";
import { groupRerollMessages } from "./groupRerollMessages";

const NONE: ChatMessage[] = [];

/** The room's turns from the oldest that is loaded to the newest, in either order of loading. */
export function useEpisodeChatMessageList() {
  const { chatId, sortOrder } = useEpisodeChatDataState();
  const {
    data = NONE,
    fetchNextPage,
    hasNextPage,
    isFetching,
    isFetchNextPageError,
    isPending,
    isError,
    refetch,
  } = useGetEpisodeChatMessageList(chatId, sortOrder);
  const newestFirst = sortOrder === ChatMessageListSortOrder.DESC ? data : [...data].reverse();

  return {
    messageGroupList: groupRerollMessages(newestFirst).reverse(),
    handleFetchNextPage() {
      if (hasNextPage && !isFetching) void fetchNextPage();
    },
    hasNextPage,
    isFetchNextPageError,
    /** Nothing is known of the messages yet. */
    isPending,
    hasFailed: isError && data === NONE,
    refetch,
  };
}
