import { useNextPage } from "@/features/chat/messageList";
import { ChatMessageListSortOrder } from "@/features/chat/records";
import { useStreamingId } from "@/features/chat/streamingAnswers";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useGetEpisodeChatMessageList } from "@/features/storyChat/messages";
import type { ChatMessage } from "@/features/storyChat/records";
import { groupRerollMessages } from "./groupRerollMessages";

const NONE: ChatMessage[] = [];

/** The room's turns from the oldest that is loaded to the newest, in either order of loading. */
export function useEpisodeChatMessageList() {
  const { chatId, sortOrder } = useEpisodeChatDataState();
  const list = useGetEpisodeChatMessageList(chatId, sortOrder);
  const { data = NONE, hasNextPage, isFetchNextPageError, isPending, isError, refetch } = list;
  // An answer's place may have been saved when the app was closed: without its text it is nothing.
  const writtenId = useStreamingId(chatId);
  const messages = data.filter(({ hasStreamed, streamingId }) => !hasStreamed || streamingId === writtenId);
  const newestFirst = sortOrder === ChatMessageListSortOrder.DESC ? messages : messages.reverse();

  return {
    messageGroupList: groupRerollMessages(newestFirst).reverse(),
    handleFetchNextPage: useNextPage(list),
    hasNextPage,
    isFetchNextPageError,
    /** Nothing is known of the messages yet. */
    isPending,
    hasFailed: isError && data === NONE,
    refetch,
  };
}
