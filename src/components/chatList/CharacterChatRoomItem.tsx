/*
 * Maps one character chat to the props of `ChatRoomRow`, which supplies the gestures, menu and
 * renaming. The row calls `renderView` with its title line, and this item sets that line into the
 * view beside the character's picture. Handlers are bound to the chat here, so the row itself
 * knows nothing of the record.
 */
import { memo } from "react";
import type { ListedCharacterChat } from "@/features/characterChat/records";
import { ChatRoomRow } from "./ChatRoomRow";
import { EpisodeChatRoomItemView } from "./EpisodeChatRoomItemView";
import type { ChatRoomRowContext } from "./rows/ChatRoomRowContext";

export type CharacterChatRoomHandlers = {
  /**
   * Gets the whole record and its position in the list, whereas renaming gets only the id.
   */
  onPressChat: (chat: ListedCharacterChat, index: number) => void;
  /**
   * When an optional handler is missing, `undefined` is passed on instead of an empty function,
   * and the row leaves that action out.
   */
  onPressDeleteChat?: (chat: ListedCharacterChat) => void;
  /**
   * The row awaits this promise before it closes the title field, so a refused title has to
   * reject.
   */
  onPressUpdateChatTitle?: (chatId: string, title: string) => Promise<void>;
  onPressPin?: (chat: ListedCharacterChat) => void;
};

type Props = CharacterChatRoomHandlers & {
  item: ListedCharacterChat;
  index: number;
  isSelected: boolean;
  context: ChatRoomRowContext;
};

/** A chat with a character in a list. */
export const CharacterChatRoomItem = memo(function CharacterChatRoomItem({
  item,
  index,
  isSelected,
  context,
  onPressChat,
  onPressDeleteChat,
  onPressUpdateChatTitle,
  onPressPin,
}: Props) {
  const { _id, character, title, lastMessage, pinnedAt } = item;
  return (
    <ChatRoomRow
      chatId={_id}
      title={title}
      lastMessage={lastMessage}
      messagedAt={item.messagedAt}
      marks={{ pinned: Boolean(pinnedAt) }}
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
      renderView={(titleLine) => (
        <EpisodeChatRoomItemView
          {...titleLine}
          profileImage={character.profileImage}
          lastMessage={lastMessage}
          messagedAt={item.messagedAt}
          unreadMessageCount={item.unreadMessageCount}
        />
      )}
    />
  );
});
