import { EpisodeChatMessage } from "@/components/storyChat/message/EpisodeChatMessage";
import { ChatMessageListSortOrder } from "@/features/chat/enums";
import type { MessageGroup } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { EpisodeChatMessageRole } from "@/features/storyRooms/EpisodeChatMessageRole";
import { EpisodeChatFirstItemContainer } from "./EpisodeChatFirstItemContainer";
import { useMessageList } from "./MessageListContext";

const ROWS: Record<EpisodeChatMessageRole, typeof EpisodeChatMessage> = {
  user: EpisodeChatMessage,
  assistant: EpisodeChatMessage,
};

/** One turn in the list. Services may know more roles than this app: theirs are left out. */
export function MessageRow({ messageGroup }: { messageGroup: MessageGroup }) {
  const { getGroupKey, newestKey, hasOneMessage, sortOrder, onTurnLayout } = useMessageList();
  const key = getGroupKey(messageGroup);
  const [message] = messageGroup;
  const Row = message && ROWS[message.role];
  if (!Row) return null;
  const isMostRecentMessage = key === newestKey;
  const isFirst =
    isMostRecentMessage &&
    message.role === EpisodeChatMessageRole.ASSISTANT &&
    sortOrder === ChatMessageListSortOrder.DESC;
  return (
    <EpisodeChatFirstItemContainer
      isFirst={isFirst}
      isStreaming={isFirst && Boolean(message.hasStreamed)}
      onHeightChange={(height) => onTurnLayout(key, height)}
    >
      <Row
        messageGroup={messageGroup}
        isMostRecentMessage={isMostRecentMessage}
        hasOneMessage={hasOneMessage}
      />
    </EpisodeChatFirstItemContainer>
  );
}
