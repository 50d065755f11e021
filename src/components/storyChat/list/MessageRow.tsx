import { createContext, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { MessageRecommendationList } from "@/components/storyChat/MessageRecommendationList";
import { EpisodeChatMessage } from "@/components/storyChat/message/EpisodeChatMessage";
import { ChatMessageListSortOrder } from "@/features/chat/records";
import type { MessageGroup } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { EpisodeChatMessageRole } from "@/features/storyChat/records";
import { createContextHook } from "@/lib/createContextHook";

/** List state for the rows. It doesn't change while an answer streams. */
type MessageList = {
  getGroupKey: (group: MessageGroup) => string;
  /** Key of the newest turn, once that is loaded. */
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

/** Height of the previous turn that stays visible above a new answer. */
export const PREVIOUS_TURN_HEIGHT = 100;

type EpisodeChatFirstItemContainerProps = {
  /** True for the newest answer. Older turns keep the wrapper to avoid remounting. */
  isFirst: boolean;
  isStreaming: boolean;
  children: ReactNode;
};

/** Reserves space for a streaming answer and shows the suggestions below it. */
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
