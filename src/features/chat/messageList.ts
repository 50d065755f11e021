import { type InfiniteData, useInfiniteQuery } from "@tanstack/react-query";
import { useEffect, useRef, useState } from "react";
import { create } from "zustand";
import type { MessagePage, MessageQuery } from "./messageCache";
import { ChatMessageListSortOrder, type EngineMessage } from "./records";

type MessageListOptions<Message, Selected> = {
  query: MessageQuery<Message>;
  select: (list: InfiniteData<MessagePage<Message>>) => Selected;
  enabled?: boolean;
};

/** A room's cached messages. Events of its connection keep them up to date, so they need no background refetch. */
export const useMessageList = <Message extends EngineMessage, Selected>({
  query,
  ...options
}: MessageListOptions<Message, Selected>) =>
  useInfiniteQuery({ ...query, ...options, refetchOnReconnect: false, refetchOnWindowFocus: false });

type Paging = {
  hasNextPage: boolean;
  isFetching: boolean;
  isFetchingNextPage: boolean;
  fetchNextPage: () => unknown;
};

/** A list tells once that its reader has come to the end. While something else is being read, the next page waits. */
export function useNextPage({ hasNextPage, isFetching, isFetchingNextPage, fetchNextPage }: Paging) {
  const [isWanted, setIsWanted] = useState(false);
  useEffect(() => {
    if (!isWanted || isFetching) return;
    setIsWanted(false);
    void fetchNextPage();
  }, [isWanted, isFetching, fetchNextPage]);
  return () => {
    if (hasNextPage && !isFetchingNextPage) setIsWanted(true);
  };
}

type SelectedVersionState = {
  /** The chosen version's message id, by its turn. */
  selected: Record<string, string>;
  /** Without a message id the newest version shows again. */
  selectVersion: (turnId: string, messageId?: string) => void;
};

/** The versions of answers that the reader has chosen in the open room. Rows unmount while scrolling. */
export const useSelectedVersionStore = create<SelectedVersionState>()((set, get) => ({
  selected: {},
  selectVersion(turnId, messageId) {
    const { [turnId]: old, ...others } = get().selected;
    if (old !== messageId) set({ selected: messageId ? { ...others, [turnId]: messageId } : others });
  },
}));

type NewestTurnOptions<Message> = {
  /** The room's messages, newest first. */
  query: MessageQuery<Message>;
  /** Shared by the versions of one answer. */
  getTurnId: (message: Message) => string | undefined;
};

/** The room's newest turn: its versions, newest first, and the one that is on screen. */
export function useNewestTurn<Message extends EngineMessage>({
  query,
  getTurnId,
}: NewestTurnOptions<Message>) {
  const { data: versions = [] } = useMessageList({
    query,
    select: ({ pages }) => {
      const messages = pages[0]?.messages ?? [];
      const [newest] = messages;
      const turnId = newest && getTurnId(newest);
      return messages.filter(
        (message) => message === newest || (turnId !== undefined && getTurnId(message) === turnId),
      );
    },
  });
  const [newest] = versions;
  const chosenId = useSelectedVersionStore(({ selected }) => selected[(newest && getTurnId(newest)) ?? ""]);
  return {
    versions,
    lastMessage: versions.find(({ _id }) => _id === chosenId) ?? newest,
    hasVersions: versions.length > 1,
  };
}

type NewestFirstOptions<Request> = {
  sortOrder: ChatMessageListSortOrder;
  setSortOrder: (order: ChatMessageListSortOrder) => void;
  run: (request: Request) => void;
};

/** Switches a list that is sorted oldest-first to newest-first before a request runs. */
export function useNewestFirst<Request>({ sortOrder, setSortOrder, run }: NewestFirstOptions<Request>) {
  const waiting = useRef<Request | null>(null);

  function setScheduledSubmitMessage(request: Request) {
    waiting.current = request;
    setSortOrder(ChatMessageListSortOrder.DESC);
  }

  function runNewestFirst(request: Request) {
    if (sortOrder === ChatMessageListSortOrder.DESC) run(request);
    else setScheduledSubmitMessage(request);
  }

  return {
    runNewestFirst,
    checkScheduledSubmitMessage: () => waiting.current !== null,
    /** The list calls it when it has settled. */
    consumeScheduledSubmitMessage() {
      const request = waiting.current;
      waiting.current = null;
      if (request) runNewestFirst(request);
    },
  };
}
