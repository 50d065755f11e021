/*
 * Connects the list of character chats to its data and actions: opening, renaming, pinning,
 * deleting and refreshing. The query result is shared by the refresh, the pin toggle and the
 * reload on return, so they work on the same list. While its screen has focus it also puts out the
 * unread flag, which other components read from a store.
 */
import { useEffect } from "react";
import { ListHeading } from "@/components/chatList/BaseChatRoomList";
import { CharacterChatRoomList } from "@/components/chatList/CharacterChatRoomList";
import { Button } from "@/components/common/design/Button";
import { usePullToRefresh } from "@/components/common/lists/RefreshFrame";
import { Dialog } from "@/components/common/popups/Dialog";
import type { ListedCharacterChat } from "@/features/characterChat/records";
import {
  useDeleteCharacterChat,
  useGetCharacterChatRoomList,
  useTogglePinCharacterChat,
  useUpdateCharacterChatTitle,
} from "@/features/chatList/characterChats";
import { useReloadOnReturn, useRoomPress } from "@/features/chatList/roomList";
import { useCharacterChatNotificationStore } from "@/features/chatList/stores";
import { Analytics } from "@/services/analytics/Analytics";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

export function CharacterChatsContainer() {
  const navigation = useRootNavigation();
  const list = useGetCharacterChatRoomList();
  // Pulling down refetches the list, and `isRefreshing` belongs to that gesture.
  const { isRefreshing, refreshPage } = usePullToRefresh(list.refetch);
  const { mutateAsync: deleteChat } = useDeleteCharacterChat();
  const { mutateAsync: updateTitle } = useUpdateCharacterChatTitle();
  const onPressPin = useTogglePinCharacterChat(list);
  useReloadOnReturn(list);

  const isFocused = useIsScreenFocused();
  // Runs on each return to the screen as well as on mount, since a message may have arrived in
  // between. `getState` writes to the store without subscribing this component to it.
  useEffect(() => {
    if (isFocused) useCharacterChatNotificationStore.getState().setHasUnreadNotification(false);
  }, [isFocused]);

  const { onItemImpression, onPressChat } = useRoomPress<ListedCharacterChat>({
    getProperties: ({ _id, character }) => ({
      character_id: character._id,
      character_name: character.name,
      chat_id: _id,
      feature_name: "single_character",
      is_adult: character.isAdult,
    }),
    // The unread count is given for presses alone, apart from the properties that describe the
    // chat.
    getPressProperties: ({ unreadMessageCount }) => ({ talk_badge_count: unreadMessageCount }),
    // `onChatChanged` gives the opened room this list's `mutateChat`, so a change made there can
    // reach the list without a reload.
    open: ({ _id, character }, funnelId) =>
      navigation.navigate("CharacterChatScreen", {
        characterId: character._id,
        chatId: _id,
        funnelId,
        onChatChanged: list.mutateChat,
      }),
  });

  function editList() {
    Analytics.logEvent("click_chat_edit_btn", { feature_name: "character", service_detail: "chat" });
    navigation.navigate("CharacterChatRoomEditListScreen");
  }
  // The click is logged before the request, so failed renames are counted too. A rejection passes
  // on to the list component, which called this.
  async function onPressUpdateChatTitle(chatId: string, title: string) {
    Analytics.logEvent("click_edit_chat_name", {
      chat_id: chatId,
      feature_name: "single_character",
      service_detail: "chat",
    });
    await updateTitle({ chatId, title });
  }
  const onPressDeleteChat = ({ _id }: ListedCharacterChat) =>
    void Dialog.show({
      title: "채팅방을 삭제하시겠어요?",
      description: "삭제된 채팅방은 다시 복구할 수 없어요.",
      primaryActionLabel: "삭제하기",
      secondaryActionLabel: "취소",
      // Returns the promise of the deletion, so the dialog can follow it. Nothing is deleted
      // without this press.
      onPressPrimaryAction: () => deleteChat({ chatId: _id }),
    });

  // The edit button appears with the first chat; an empty list has no header at all.
  return (
    <CharacterChatRoomList
      {...list.listProps}
      isRefreshing={isRefreshing}
      refreshPage={refreshPage}
      ListHeaderComponent={
        list.chats.length > 0 ? (
          <ListHeading>
            <Button label="편집" variant="plain" size="small" onPress={editList} />
          </ListHeading>
        ) : undefined
      }
      onItemImpression={onItemImpression}
      onPressChat={onPressChat}
      onPressDeleteChat={onPressDeleteChat}
      onPressUpdateChatTitle={onPressUpdateChatTitle}
      onPressPin={onPressPin}
    />
  );
}
