import { createContext, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { MessageRecommendationList } from "@/components/storyChat/MessageRecommendationList";
import { EpisodeChatMessage } from "@/components/storyChat/message/EpisodeChatMessage";
import { ChatMessageListSortOrder } from "@/features/chat/records";
import type { MessageGroup } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { EpisodeChatMessageRole } from "@/features/storyChat/records";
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
const useMessageList = createContextHook(MessageListContext);

type LastStreamingMinHeightContainerProps = {
  /** Nothing stands under the turn. */
  isLast: boolean;
  isStreaming: boolean;
  minStreamingHeight: number;
  children: ReactNode;
};

const styles = StyleSheet.create({
  turn: { paddingBottom: 18 },
  last: { paddingBottom: 58 },
});

const LastStreamingMinHeightContainer = ({
  isLast,
  isStreaming,
  minStreamingHeight,
  children,
}: LastStreamingMinHeightContainerProps) => (
  <View style={[styles.turn, isLast && styles.last, isStreaming && { minHeight: minStreamingHeight }]}>
    {children}
  </View>
);

/** Above an answer that begins, the end of the turn before stays visible. */
export const PREVIOUS_TURN_HEIGHT = 100;

type EpisodeChatFirstItemContainerProps = {
  /** The turn is the newest answer. Older ones keep the same frame, so that they aren't mounted anew. */
  isFirst: boolean;
  isStreaming: boolean;
  children: ReactNode;
};

/** Gives the newest answer room to grow into, and shows the suggested next messages under it. */
function EpisodeChatFirstItemContainer({
  isFirst,
  isStreaming,
  children,
}: EpisodeChatFirstItemContainerProps) {
  const { hasOneMessage, listHeight, sortOrder, scrollToBottom } = useMessageList();
  return (
    <LastStreamingMinHeightContainer
      isLast={isFirst && !hasOneMessage}
      isStreaming={isStreaming}
      minStreamingHeight={listHeight - PREVIOUS_TURN_HEIGHT}
    >
      {children}
      {isFirst && <MessageRecommendationList scrollToBottom={scrollToBottom} sortOrder={sortOrder} />}
    </LastStreamingMinHeightContainer>
  );
}

/** One turn in the list. */
export function MessageRow({ messageGroup }: { messageGroup: MessageGroup }) {
  const { getGroupKey, newestKey, hasOneMessage, sortOrder } = useMessageList();
  const [message] = messageGroup;
  const isMostRecentMessage = getGroupKey(messageGroup) === newestKey;
  const isFirst =
    isMostRecentMessage &&
    message?.role === EpisodeChatMessageRole.ASSISTANT &&
    sortOrder === ChatMessageListSortOrder.DESC;
  return (
    <EpisodeChatFirstItemContainer isFirst={isFirst} isStreaming={isFirst && Boolean(message?.hasStreamed)}>
      <EpisodeChatMessage
        messageGroup={messageGroup}
        isMostRecentMessage={isMostRecentMessage}
        hasOneMessage={hasOneMessage}
      />
    </EpisodeChatFirstItemContainer>
  );
}
