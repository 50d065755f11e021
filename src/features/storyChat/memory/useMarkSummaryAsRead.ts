import { useEffect, useEffectEvent } from "react";
import { usePostChatSummaryReadStatus } from "./usePostChatSummaryReadStatus";

/** Once for each opening of a screen that shows the memory, when there is something new in it. */
export function useMarkSummaryAsRead(chatId: string, isSummaryUpdated = false) {
  const { mutate } = usePostChatSummaryReadStatus();
  const markAsRead = useEffectEvent(() => mutate({ chatId }));
  useEffect(() => {
    if (chatId && isSummaryUpdated) markAsRead();
  }, [chatId, isSummaryUpdated]);
}
