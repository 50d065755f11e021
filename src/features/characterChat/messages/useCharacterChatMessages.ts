import { characterChatInfiniteQuery } from "@/features/characterChat/characterChatInfiniteQuery";
import type { CharacterChatMessage } from "@/features/characterChat/records";
import { useMessageList, useNextPage } from "@/features/chat/messageList";
import { groupVersions, joinMessagePages } from "@/features/chat/messagePages";
import { ChatMessageListSortOrder } from "@/features/chat/records";
import { useStreamingId } from "@/features/chat/streamingAnswers";

const NONE: CharacterChatMessage[] = [];

const isSameTurn = (a: CharacterChatMessage, b: CharacterChatMessage) =>
  a.parentMessageId !== undefined && a.parentMessageId === b.parentMessageId;

type Options = { chatId: string; sortOrder: ChatMessageListSortOrder };

/** The room's turns from the oldest that is loaded to the newest, in either order of loading. */
export function useCharacterChatMessages({ chatId, sortOrder }: Options) {
  const { data = NONE, ...paging } = useMessageList({
    query: characterChatInfiniteQuery.getCharacterChatMessageList({ chatId, sortOrder }),
    select: joinMessagePages,
  });
  // An answer's place may have been saved when the app was closed: without its text it is nothing.
  const writtenId = useStreamingId(chatId);
  const messages = data.filter(({ role, streamingId }) => role !== "streaming" || streamingId === writtenId);
  const newestFirst = sortOrder === ChatMessageListSortOrder.DESC ? messages : messages.reverse();
  return {
    groupList: groupVersions(newestFirst, isSameTurn).reverse(),
    fetchNextPage: useNextPage(paging),
    hasNextPage: paging.hasNextPage,
    isFetchNextPageError: paging.isFetchNextPageError,
    /** Nothing is known of the messages yet. */
    isPending: paging.isPending,
    hasFailed: paging.isError && data === NONE,
    refetch: paging.refetch,
  };
}
