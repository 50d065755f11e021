import { type InfiniteData, useInfiniteQuery } from "@tanstack/react-query";
import { useEffect, useRef, useState } from "react";
import { create } from "zustand";
import type { MessagePage, MessageQuery } from "./messageCache";
import { type BaseMessage, ChatMessageListSortOrder } from "./records";

type MessageListOptions<Message, Selected> = {
  query: MessageQuery<Message>;
  select: (list: InfiniteData<MessagePage<Message>>) => Selected;
  enabled?: boolean;
};

/** A room's cached messages. Socket events keep them up to date, so background refetches are off. */
export const useMessageList = <Message extends BaseMessage, Selected>({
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

/** Lists report their end only once, so the next page waits while another request runs. */
export function useNextPage({ hasNextPage, isFetching, isFetchingNextPage, fetchNextPage }: Paging) {
  const [isRequested, setIsRequested] = useState(false);
  useEffect(() => {
    if (!isRequested || isFetching) return;
    setIsRequested(false);
    void fetchNextPage();
  }, [isRequested, isFetching, fetchNextPage]);
  return () => {
    if (hasNextPage && !isFetchingNextPage) setIsRequested(true);
  };
}

type SelectedVersionState = {
  /** The chosen version's message id, by its turn. */
  selected: Record<string, string>;
  /** Without `messageId` the newest version is shown. */
  selectVersion: (turnId: string, messageId?: string) => void;
};

/** The selected versions of answers. Not in the rows' state, because rows unmount while scrolling. */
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

/** The room's newest turn: its versions, newest first, and the selected one. */
export function useNewestTurn<Message extends BaseMessage>({ query, getTurnId }: NewestTurnOptions<Message>) {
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
  const selectedId = useSelectedVersionStore(({ selected }) => selected[(newest && getTurnId(newest)) ?? ""]);
  return {
    versions,
    lastMessage: versions.find(({ _id }) => _id === selectedId) ?? newest,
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
  const pending = useRef<Request | null>(null);

  function setScheduledSubmitMessage(request: Request) {
    pending.current = request;
    setSortOrder(ChatMessageListSortOrder.DESC);
  }

  function runNewestFirst(request: Request) {
    if (sortOrder === ChatMessageListSortOrder.DESC) run(request);
    else setScheduledSubmitMessage(request);
  }

  return {
    runNewestFirst,
    checkScheduledSubmitMessage: () => pending.current !== null,
    /** Called by the list after its order has changed. */
    consumeScheduledSubmitMessage() {
      const request = pending.current;
      pending.current = null;
      if (request) runNewestFirst(request);
    },
  };
}
