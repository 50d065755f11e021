import type { UserPartyChat } from "@/features/partyChat/records";
import { BaseChatRoomList, type ChatRoomListProps } from "./BaseChatRoomList";
import { type PartyChatRoomHandlers, PartyChatRoomItem } from "./PartyChatRoomItem";

type Props = ChatRoomListProps<UserPartyChat> & PartyChatRoomHandlers & { selectedChatIds?: string[] };

const NONE: string[] = [];

export function PartyChatRoomList({
  selectedChatIds = NONE,
  onPressChat,
  onPressDeleteChat,
  onPressPin,
  ...list
}: Props) {
  const handlers = { onPressChat, onPressDeleteChat, onPressPin };
  return (
    <BaseChatRoomList
      {...list}
      renderItem={(item, index, context) => (
        <PartyChatRoomItem
          {...handlers}
          item={item}
          index={index}
          isSelected={selectedChatIds.includes(item._id)}
          context={context}
        />
      )}
    />
  );
}
