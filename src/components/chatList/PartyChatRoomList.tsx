/*
 * Lists party chats, where each record is a user's membership and the chat itself is nested in
 * `partyChat`. The item takes the title and story from the nested chat, and the last message, pin
 * and time from the membership. There is no handler for renaming or moving, so the row's menu
 * leaves both out.
 */
import { memo } from "react";
import type { UserPartyChat } from "@/features/partyChat/records";
import { BaseChatRoomList, type ChatRoomItemProps, type ChatRoomListProps } from "./BaseChatRoomList";
import { ChatRoomRow } from "./ChatRoomRow";
import { EpisodeChatRoomItemView } from "./EpisodeChatRoomItemView";

type PartyChatRoomHandlers = {
  onPressChat: (membership: UserPartyChat, index: number) => void;
  onPressDeleteChat?: (membership: UserPartyChat) => void;
  onPressPin?: (membership: UserPartyChat) => void;
};

/**
 * Replaces the row's default labels on the swipe button; the menu texts stay the same.
 */
const PIN_LABELS = { pin: "고정하기", unpin: "고정풀기" };

const PartyChatRoomItem = memo(function PartyChatRoomItem({
  item,
  index,
  isSelected,
  context,
  onPressChat,
  onPressDeleteChat,
  onPressPin,
}: ChatRoomItemProps<UserPartyChat> & PartyChatRoomHandlers) {
  // This is the membership's id, not that of `partyChat`. Selection and the logged `chat_id`
  // therefore use membership ids.
  const { _id, lastMessage, pinnedAt, messagedAt } = item;
  const { story, title } = item.partyChat;
  return (
    <ChatRoomRow
      chatId={_id}
      title={title}
      lastMessage={lastMessage}
      messagedAt={item.messagedAt}
      flags={{ pinned: Boolean(pinnedAt) }}
      pinLabels={PIN_LABELS}
      context={context}
      isSelected={isSelected}
      eventProperties={{ character_id: story._id, character_name: story.name, feature_name: "character" }}
      onPress={() => onPressChat(item, index)}
      onPin={onPressPin && (() => onPressPin(item))}
      onDelete={onPressDeleteChat && (() => onPressDeleteChat(item))}
      renderView={(titleProps) => (
        <EpisodeChatRoomItemView
          {...titleProps}
          profileImage={story.profileImage}
          portraitImage={story.portraitImage}
          lastMessage={lastMessage}
          messagedAt={messagedAt}
        />
      )}
    />
  );
});

type Props = ChatRoomListProps<UserPartyChat> & PartyChatRoomHandlers;

export function PartyChatRoomList({ onPressChat, onPressDeleteChat, onPressPin, ...list }: Props) {
  // The handlers get the whole membership, so a caller can reach both ids.
  const handlers = { onPressChat, onPressDeleteChat, onPressPin };
  return <BaseChatRoomList {...list} renderItem={(row) => <PartyChatRoomItem {...handlers} {...row} />} />;
}
