import { createContext } from "react";
import type { SharedValue } from "react-native-reanimated";
import type { ChatMessageListSortOrder } from "@/features/chat/enums";
import type { MessageGroup } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { createContextHook } from "@/lib/createContextHook";

/** What the rows know of their list. It changes with the turns, never while an answer is written. */
type MessageList = {
  getGroupKey: (group: MessageGroup) => string;
  /** The newest turn's, once that is loaded. A row may hold the turn's older state for a moment. */
  newestKey?: string;
  /** The room holds a single message. */
  hasOneMessage: boolean;
  sortOrder: ChatMessageListSortOrder;
  /** What an answer takes while it is written. */
  answerHeight: number;
  onTurnLayout: (key: string, height: number) => void;
  /** Of what stands under the newest answer's text and its controls: suggestions, and then free room. */
  below: { suggestions: SharedValue<number>; all: SharedValue<number> };
  scrollToBottom: () => void;
};

export const MessageListContext = createContext<MessageList | null>(null);
export const useMessageList = createContextHook(MessageListContext);
