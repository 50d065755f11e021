import { EpisodeChatMessage } from "@/components/storyChat/message/EpisodeChatMessage";
import { ChatMessageListSortOrder } from "@/features/chat/records";
import type { MessageGroup } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { EpisodeChatMessageRole } from "@/features/storyChat/records";
import { EpisodeChatFirstItemContainer } from "./EpisodeChatFirstItemContainer";
import { useMessageList } from "./MessageListContext";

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
