import { createContext } from "react";
import type { ChatMessageListSortOrder } from "@/features/chat/records";
import type { MessageGroup } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { createContextHook } from "@/lib/createContextHook";

/** What the rows know of their list. It changes with the turns, never while an answer is written. */
type MessageList = {
  getGroupKey: (group: MessageGroup) => string;
  /** The newest turn's, once that is loaded. A row may hold the turn's older state for a moment. */
  newestKey?: string;
  /** The room holds a single message. */
  hasOneMessage: boolean;
  listHeight: number;
  sortOrder: ChatMessageListSortOrder;
  scrollToBottom: () => void;
};

export const MessageListContext = createContext<MessageList | null>(null);
export const useMessageList = createContextHook(MessageListContext);
