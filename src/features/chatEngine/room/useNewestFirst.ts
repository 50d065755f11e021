import { useRef } from "react";
import { ChatMessageListSortOrder } from "@/features/chat/enums";

type Options<Request> = {
  sortOrder: ChatMessageListSortOrder;
  setSortOrder: (order: ChatMessageListSortOrder) => void;
  run: (request: Request) => void;
};

/** Switches a list that is sorted oldest-first to newest-first before a request runs. */
export function useNewestFirst<Request>({ sortOrder, setSortOrder, run }: Options<Request>) {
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
