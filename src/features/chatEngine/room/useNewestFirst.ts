import { useEffect, useRef } from "react";
import { ChatMessageListSortOrder } from "@/features/chat/enums";

type Options<Request> = {
  sortOrder: ChatMessageListSortOrder;
  setSortOrder: (order: ChatMessageListSortOrder) => void;
  run: (request: Request) => void;
  /** The reader has left before it could run. */
  onDropped?: (request: Request) => void;
};

/** The newest answer must be in sight: a list that stands oldest-first is turned round before one is asked for. */
export function useNewestFirst<Request>({ sortOrder, setSortOrder, run, onDropped }: Options<Request>) {
  const waiting = useRef<Request | null>(null);
  const drop = useRef(onDropped);
  useEffect(
    () => () => {
      if (waiting.current) drop.current?.(waiting.current);
    },
    [],
  );

  function runNewestFirst(request: Request) {
    if (sortOrder === ChatMessageListSortOrder.DESC) return run(request);
    waiting.current = request;
    setSortOrder(ChatMessageListSortOrder.DESC);
  }

  return {
    runNewestFirst,
    checkScheduledSubmitMessage: () => waiting.current !== null,
    consumeScheduledSubmitMessage() {
      const request = waiting.current;
      waiting.current = null;
      if (request) runNewestFirst(request);
    },
  };
}
