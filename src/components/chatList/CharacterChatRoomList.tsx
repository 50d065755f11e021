import type { ListedCharacterChat } from "@/features/characterChat/records";
import { BaseChatRoomList, type ChatRoomListProps } from "./BaseChatRoomList";
import { type CharacterChatRoomHandlers, CharacterChatRoomItem } from "./CharacterChatRoomItem";

type Props = ChatRoomListProps<ListedCharacterChat> &
  CharacterChatRoomHandlers & { selectedChatIds?: string[] };

const NONE: string[] = [];

export function CharacterChatRoomList({
  selectedChatIds = NONE,
  onPressChat,
  onPressDeleteChat,
  onPressUpdateChatTitle,
  onPressPin,
  ...list
}: Props) {
  const handlers = { onPressChat, onPressDeleteChat, onPressUpdateChatTitle, onPressPin };
  return (
    <BaseChatRoomList
      {...list}
      emptyDescription="원하는 캐릭터를 플레이해 보세요."
      paddingBottom={56}
      renderItem={(item, index, context) => (
        <CharacterChatRoomItem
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
