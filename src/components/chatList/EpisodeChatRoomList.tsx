/*
 * Lists story chats by giving the shared `BaseChatRoomList` a memoized item for this kind of
 * record. The item turns a chat into row props and binds the handlers to it; `ChatRoomRow` then
 * decides which actions to show and calls back through them. The picture, ending name and message
 * come from the record, the title line from the row.
 */
import { memo } from "react";
import type { EpisodeChatRoomListItem } from "@/features/storyChat/records";
import { BaseChatRoomList, type ChatRoomItemProps, type ChatRoomListProps } from "./BaseChatRoomList";
import { ChatRoomRow } from "./ChatRoomRow";
import { EpisodeChatRoomItemView } from "./EpisodeChatRoomItemView";

type EpisodeChatRoomHandlers = {
  onPressChat: (chat: EpisodeChatRoomListItem, index: number) => void;
  onPressDeleteChat?: (chat: EpisodeChatRoomListItem) => void;
  /**
   * Must reject for a refused title, because the row closes its editor once the promise resolves.
   */
  onPressUpdateChatTitle?: (chatId: string, title: string) => Promise<void>;
  onPressPin?: (chat: EpisodeChatRoomListItem) => void;
  /**
   * Adds an entry to the row's menu only; moving has no swipe button.
   */
  onPressMoveToFolder?: (chat: EpisodeChatRoomListItem) => void;
};

export const EpisodeChatRoomItem = memo(function EpisodeChatRoomItem({
  item,
  index,
  isSelected,
  context,
  onPressChat,
  onPressDeleteChat,
  onPressUpdateChatTitle,
  onPressPin,
  onPressMoveToFolder,
}: ChatRoomItemProps<EpisodeChatRoomListItem> & EpisodeChatRoomHandlers) {
  // No unread count is passed on, so these rows show no badge. The story's id and name are logged
  // under the `character_` keys.
  const { _id, story, title, lastMessage, pinnedAt, hasUserNote, isCreatedFromBranch } = item;
  const flags = { pinned: Boolean(pinnedAt), hasUserNote, isCreatedFromBranch };
  return (
    <ChatRoomRow
      chatId={_id}
      title={title}
      lastMessage={lastMessage}
      messagedAt={item.messagedAt}
      flags={flags}
      context={context}
      isSelected={isSelected}
      eventProperties={{ character_id: story._id, character_name: story.name, feature_name: "character" }}
      onPress={() => onPressChat(item, index)}
      onPin={onPressPin && (() => onPressPin(item))}
      onDelete={onPressDeleteChat && (() => onPressDeleteChat(item))}
      onMoveToFolder={onPressMoveToFolder && (() => onPressMoveToFolder(item))}
      onRename={onPressUpdateChatTitle && ((text) => onPressUpdateChatTitle(_id, text))}
      renderView={(titleProps) => (
        <EpisodeChatRoomItemView
          {...titleProps}
          profileImage={story.profileImage}
          portraitImage={story.portraitImage}
          lastMessage={lastMessage}
          endingName={item.endingName}
          messagedAt={item.messagedAt}
        />
      )}
    />
  );
});

type Props = ChatRoomListProps<EpisodeChatRoomListItem> & EpisodeChatRoomHandlers;

export function EpisodeChatRoomList({
  onPressChat,
  onPressDeleteChat,
  onPressUpdateChatTitle,
  onPressPin,
  onPressMoveToFolder,
  ...list
}: Props) {
  // Spread over the item as single props, so `memo` does not see this newly built object itself.
  const handlers = {
    onPressChat,
    onPressDeleteChat,
    onPressUpdateChatTitle,
    onPressPin,
    onPressMoveToFolder,
  };
  // Sets no `emptyDescription`, so the default text of the base list applies unless the caller
  // gives one.
  return <BaseChatRoomList {...list} renderItem={(row) => <EpisodeChatRoomItem {...handlers} {...row} />} />;
}
