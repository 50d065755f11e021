import { type QueryKey, type UseQueryOptions, useQuery } from "@tanstack/react-query";
import { useEffectEvent, useLayoutEffect } from "react";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import type { MessageListActions } from "./messageCache";
import { useSelectedVersionStore } from "./messageList";
import type { BaseMessage } from "./records";
import { useStreamingAnswerStore } from "./streamingAnswers";

/** The user's room of a story or character, refetched on screen focus. Errors count as no room. */
export function useOwnRoom<Room extends { _id: string }, Key extends QueryKey>(
  query: UseQueryOptions<Room, Error, Room, Key>,
  { isWanted = true }: { isWanted?: boolean } = {},
) {
  const isFocused = useIsScreenFocused();
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const { data, isError, isLoading } = useQuery({
    ...query,
    enabled: isWanted && isFocused && isSignedIn,
    refetchOnMount: "always",
    staleTime: 0,
  });
  return { recentChat: data?._id && !isError ? data : undefined, isLookingUp: isLoading };
}

type Options<Message extends BaseMessage> = {
  roomId: string;
  list: Pick<MessageListActions<Message>, "deletePlaceholders" | "forgetOlderPages">;
  /** Runs before the first paint, and before the effects of the room's components. */
  onOpened?: () => void;
  /** Refreshes the lists of rooms. */
  onLeft: () => void;
};

/** Resets a room's shared state when it opens and closes. */
export function useResetRoomState<Message extends BaseMessage>({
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
