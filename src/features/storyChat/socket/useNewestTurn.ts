/*
 * Finds the newest turn in the cached newest-first list and picks the version the reader has
 * selected, or the newest one.
 */
import { type InfiniteData, useInfiniteQuery } from "@tanstack/react-query";
import { chatInfiniteQuery } from "@/features/chat/chatInfiniteQuery";
import { ChatMessageListSortOrder } from "@/features/chat/enums";
import { useSelectedVersionStore } from "@/features/chatEngine/messages/useSelectedVersionStore";
import { isSameTurn } from "@/features/storyChat/messages/isSameTurn";
import type { ChatMessage, ChatMessagePage } from "@/features/storyChat/records";

/** The newest message with the other versions of the same answer, newest first. */
function getNewestTurn({ pages }: InfiniteData<ChatMessagePage>): ChatMessage[] {
  // Newest-first order puts the turn at the start of the first page, so later pages aren't
  // searched.
  const messages = pages[0]?.messages ?? [];
  const [newest] = messages;
  // The newest message is kept whatever isSameTurn says about it, so a list with messages never
  // gives an empty turn.
  return newest ? messages.filter((message) => message === newest || isSameTurn(message, newest)) : [];
}

/** The room's newest turn, with the version that is on screen. */
export function useNewestTurn(chatId: string) {
  const { data: versions = [] } = useInfiniteQuery({
    ...chatInfiniteQuery.getChatMessageListV2({ chatId, sortOrder: ChatMessageListSortOrder.DESC }),
    select: getNewestTurn,
  });
  const [newest] = versions;
  // Choices are stored by turn, so one made for an earlier turn has no effect on this one.
  const chosenId = useSelectedVersionStore(({ selected }) => selected[newest?.parentTurnId ?? ""]);
  // A chosen id that is no longer among the versions falls back to the newest. With no messages
  // lastMessage is undefined and hasVersions false.
  return {
    lastMessage: versions.find(({ _id }) => _id === chosenId) ?? newest,
    hasVersions: versions.length > 1,
  };
}
