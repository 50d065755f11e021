import type { EpisodeChatRoomListItem } from "@/features/storyRooms/records";
import { BaseChatRoomList, type ChatRoomListProps } from "./BaseChatRoomList";
import { type EpisodeChatRoomHandlers, EpisodeChatRoomItem } from "./EpisodeChatRoomItem";

type Props = ChatRoomListProps<EpisodeChatRoomListItem> &
  EpisodeChatRoomHandlers & { selectedChatIds?: string[] };

const NONE: string[] = [];

/** Story chats: the chat tab's, a folder's, and those to pick from. */
export function EpisodeChatRoomList({
  selectedChatIds = NONE,
  onPressChat,
  onPressDeleteChat,
  onPressUpdateChatTitle,
  onPressPin,
  onPressMoveToFolder,
  ...list
}: Props) {
  const handlers = {
    onPressChat,
    onPressDeleteChat,
    onPressUpdateChatTitle,
    onPressPin,
    onPressMoveToFolder,
  };
  return (
    <BaseChatRoomList
      {...list}
      renderItem={(item, index, context) => (
        <EpisodeChatRoomItem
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
