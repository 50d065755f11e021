import { useEffectEvent, useLayoutEffect } from "react";
import { useStreamingAnswerStore } from "@/features/chatEngine/answers/useStreamingAnswerStore";
import type { MessageListActions } from "@/features/chatEngine/messages/createMessageListActions";
import { useSelectedVersionStore } from "@/features/chatEngine/messages/useSelectedVersionStore";
import type { EngineMessage } from "@/features/chatEngine/records";

type Options<Message extends EngineMessage> = {
  roomId: string;
  list: Pick<MessageListActions<Message>, "deletePlaceholders" | "forgetOlderPages">;
  /** Runs before the first paint, and before the effects of the room's components. */
  onOpened?: () => void;
  /** Refreshes the lists of rooms. */
  onLeft: () => void;
};

/** Resets the shared state that the last visit has left behind. */
export function useFreshRoom<Message extends EngineMessage>({
  roomId,
  list: { deletePlaceholders, forgetOlderPages },
  ...options
}: Options<Message>) {
  const handleOpened = useEffectEvent(() => options.onOpened?.());
  const handleLeft = useEffectEvent(options.onLeft);
  useLayoutEffect(() => {
    deletePlaceholders();
    useStreamingAnswerStore.getState().setAnswer(roomId, null);
    handleOpened();
    return () => {
      useSelectedVersionStore.setState({ selected: {} });
      forgetOlderPages();
      handleLeft();
    };
  }, [deletePlaceholders, forgetOlderPages, roomId]);
}
