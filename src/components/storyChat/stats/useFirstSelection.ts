/*
 * Fills the shared snapshot store once a room's messages have arrived, and tells the caller when
 * that is done.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { ChatMessageListSortOrder } from "@/features/chat/records";
import { useGetEpisodeChatMessageList } from "@/features/storyChat/messages";
import { type ChatStat, EpisodeChatMessageRole } from "@/features/storyChat/records";
import { useSnapshots } from "@/features/storyChat/snapshots";

/** Begins with the stats of the room's newest answer. True when it is known what to show first. */
export function useFirstSelection(chatId: string, parameters: ChatStat[]): boolean {
  const { data: messages = [], isPending } = useGetEpisodeChatMessageList(
    chatId,
    ChatMessageListSortOrder.DESC,
  );
  const [hasSelected, setHasSelected] = useState(false);

  const select = useEffectEvent(() => {
    // The list is asked for in descending order, so the first match is the newest answer that
    // carries snapshots. Without a match the store gets nulls.
    const newest = messages.find(
      ({ role, parameterSnapshots }) =>
        role === EpisodeChatMessageRole.ASSISTANT && Boolean(parameterSnapshots?.length),
    );
    useSnapshots.getState().setSnapshotsInfo({
      messageId: newest?._id ?? null,
      parentTurnId: newest?.parentTurnId ?? null,
      // What happened before the reader came is not announced.
      snapshots: newest?.parameterSnapshots?.map((snapshot) => ({ ...snapshot, diff: 0 })) ?? null,
      updates: null,
      isMultiLevels: parameters.map(({ levelNames = [] }) => levelNames.length > 1),
      animationEnabled: true,
    });
    setHasSelected(true);
  });

  const hasMessages = messages.length > 0;
  useEffect(() => {
    // Depends on the flag and not on the messages, so later messages don't overwrite the
    // selection.
    if (hasMessages) select();
  }, [hasMessages]);

  // With messages, wait until the store is filled. An empty room selects nothing and is ready as
  // soon as the query has settled.
  return hasMessages ? hasSelected : !isPending;
}
