import type { LegendListRef } from "@legendapp/list/react-native";
import { type RefObject, useEffect, useEffectEvent } from "react";
import { ChatMessageListSortOrder } from "@/features/chat/records";

type Options = {
  listRef: RefObject<LegendListRef | null>;
  sortOrder: ChatMessageListSortOrder;
  setSortOrder: (order: ChatMessageListSortOrder) => void;
  /** The room can take a request, and its messages are there. */
  isReady: boolean;
  consumeScheduledSubmitMessage: () => void;
};

/** By then the list has its height. */
const SETTLE_MS = 200;

/**
 * Turns the list round: each order is a list of its own that opens at its start. A message that was sent while it
 * stood oldest-first goes out as soon as the newest messages are there.
 */
export function useSortHandler({ listRef, sortOrder, setSortOrder, isReady, ...room }: Options) {
  const canSend = sortOrder === ChatMessageListSortOrder.DESC && isReady;
  const sendScheduled = useEffectEvent(room.consumeScheduledSubmitMessage);
  useEffect(() => {
    if (!canSend) return;
    const timer = setTimeout(() => sendScheduled(), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [canSend]);

  return {
    sortOrder,
    onHandleSortOrder(order: ChatMessageListSortOrder) {
      if (order !== sortOrder) setSortOrder(order);
      else if (order === ChatMessageListSortOrder.DESC) void listRef.current?.scrollToEnd({ animated: true });
      else void listRef.current?.scrollToOffset({ offset: 0, animated: true });
    },
  };
}
