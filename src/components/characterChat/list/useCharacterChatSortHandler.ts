import { useEffect, useEffectEvent } from "react";
import {
  useCharacterChatLogic,
  useCharacterChatLogicAction,
} from "@/features/characterChat/contexts/CharacterChatLogicContext";
import { ChatMessageListSortOrder } from "@/features/chat/enums";

const { ASC, DESC } = ChatMessageListSortOrder;

/**
 * Turns the list round: each order is a list of its own that opens at its start. A message that was sent while it
 * stood oldest-first goes out as soon as the newest messages are there.
 */
export function useCharacterChatSortHandler(isLoaded: boolean) {
  const { sortOrder, streamStatus } = useCharacterChatLogic();
  const { listRef, setSortOrder, consumeScheduledSubmitMessage } = useCharacterChatLogicAction();
  const canSend = sortOrder === DESC && isLoaded && streamStatus === "ready";
  const sendScheduled = useEffectEvent(consumeScheduledSubmitMessage);
  useEffect(() => {
    if (!canSend) return;
    const frame = requestAnimationFrame(() => sendScheduled());
    return () => cancelAnimationFrame(frame);
  }, [canSend]);

  return {
    sortOrder,
    onHandleSortOrder(order: ChatMessageListSortOrder) {
      if (order !== sortOrder) setSortOrder(order);
      else if (order === ASC) void listRef.current?.scrollToOffset({ offset: 0, animated: true });
      else void listRef.current?.scrollToEnd({ animated: true });
    },
  };
}
