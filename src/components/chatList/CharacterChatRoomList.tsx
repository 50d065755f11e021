/*
 * Lists character chats by joining the shared `BaseChatRoomList` with a memoized item for this
 * kind of record. List props go straight to the base list, while the chat handlers are split off
 * and given to each item. The item binds them to its chat and passes them to `ChatRoomRow`, which
 * draws the content through `renderView`.
 */
import { memo } from "react";
import type { ListedCharacterChat } from "@/features/characterChat/records";
import { BaseChatRoomList, type ChatRoomItemProps, type ChatRoomListProps } from "./BaseChatRoomList";
import { ChatRoomRow } from "./ChatRoomRow";
import { EpisodeChatRoomItemView } from "./EpisodeChatRoomItemView";

type CharacterChatRoomHandlers = {
  onPressChat: (chat: ListedCharacterChat, index: number) => void;
  /**
   * Leaving out an optional handler removes its action from the swipe buttons and the menu.
   */
  onPressDeleteChat?: (chat: ListedCharacterChat) => void;
  /**
   * Has to reject when the title is refused: a resolved promise closes the title field.
   */
  onPressUpdateChatTitle?: (chatId: string, title: string) => Promise<void>;
  onPressPin?: (chat: ListedCharacterChat) => void;
};

const CharacterChatRoomItem = memo(function CharacterChatRoomItem({
  item,
  index,
  isSelected,
  context,
  onPressChat,
  onPressDeleteChat,
  onPressUpdateChatTitle,
  onPressPin,
}: ChatRoomItemProps<ListedCharacterChat> & CharacterChatRoomHandlers) {
  // `pinnedAt` matters here only as present or absent; the row gets a boolean from it.
  const { _id, character, title, lastMessage, pinnedAt } = item;
  return (
    <ChatRoomRow
      chatId={_id}
      title={title}
      lastMessage={lastMessage}
      messagedAt={item.messagedAt}
      flags={{ pinned: Boolean(pinnedAt) }}
      unreadMessageCount={item.unreadMessageCount}
      context={context}
      isSelected={isSelected}
      eventProperties={{
        character_id: character._id,
        character_name: character.name,
        feature_name: "single_character",
      }}
      onPress={() => onPressChat(item, index)}
      onPin={onPressPin && (() => onPressPin(item))}
      onDelete={onPressDeleteChat && (() => onPressDeleteChat(item))}
      onRename={onPressUpdateChatTitle && ((text) => onPressUpdateChatTitle(_id, text))}
      renderView={(titleProps) => (
        <EpisodeChatRoomItemView
          {...titleProps}
          profileImage={character.profileImage}
          lastMessage={lastMessage}
          messagedAt={item.messagedAt}
          unreadMessageCount={item.unreadMessageCount}
        />
      )}
    />
  );
});

type Props = ChatRoomListProps<ListedCharacterChat> & CharacterChatRoomHandlers;

export function CharacterChatRoomList({
  onPressChat,
  onPressDeleteChat,
  onPressUpdateChatTitle,
  onPressPin,
  ...list
}: Props) {
  // Spread into separate props below, so `memo` compares each function by itself. Wrapped in one
  // prop, this object would be compared by its own identity.
  const handlers = { onPressChat, onPressDeleteChat, onPressUpdateChatTitle, onPressPin };
  return (
    <BaseChatRoomList
      {...list}
      emptyDescription="원하는 캐릭터를 플레이해 보세요."
      paddingBottom={56}
      renderItem={(row) => <CharacterChatRoomItem {...handlers} {...row} />}
    />
  );
}
