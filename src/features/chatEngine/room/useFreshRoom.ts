import { useEffect, useEffectEvent, useLayoutEffect } from "react";
import { useStreamingAnswerStore } from "@/features/chatEngine/answers/useStreamingAnswerStore";
import type { MessageListActions } from "@/features/chatEngine/messages/createMessageListActions";
import type { EngineMessage } from "@/features/chatEngine/records";

type Options<Message extends EngineMessage> = {
  roomId: string;
  /** It is closed for good: an answer that is being written will never come. */
  isGone?: boolean;
  list: Pick<MessageListActions<Message>, "deletePlaceholders" | "forgetOlderPages">;
  /** Before the room is painted, and before the effects of what lies inside. */
  onOpened?: () => void;
  /** Tells the lists of rooms what has come of it. */
  onLeft: () => void;
};

/** What was left half-written when the room was closed goes; a room that is left keeps its newest page only. */
export function useFreshRoom<Message extends EngineMessage>({
  roomId,
  isGone = false,
  list: { deletePlaceholders, forgetOlderPages },
  ...options
}: Options<Message>) {
  const handleOpened = useEffectEvent(() => options.onOpened?.());
  const handleLeft = useEffectEvent(options.onLeft);
  useEffect(() => forgetOlderPages, [forgetOlderPages]);
  useEffect(() => {
    if (isGone) deletePlaceholders();
  }, [deletePlaceholders, isGone]);
  useLayoutEffect(() => {
    deletePlaceholders();
    handleOpened();
    return () => {
      useStreamingAnswerStore.getState().setAnswer(roomId, null);
      handleLeft();
    };
  }, [deletePlaceholders, roomId]);
}
