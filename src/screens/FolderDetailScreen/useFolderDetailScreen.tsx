/*
 * Holds the state and handlers of the folder detail screen. The route gives the folder id and its
 * first name; the id drives the chat query, the loaded chats feed the selection, and the selected
 * ids go on to the move and delete hooks, which call `clear` after success. The header menu starts
 * editing, renaming or deleting from a bottom sheet. All of it is merged into one flat object for
 * the screen.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { useSelection } from "@/components/chatList/selection";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { usePullToRefresh } from "@/components/common/lists/RefreshFrame";
import { showSnackBottomSheet } from "@/components/common/sheets/showSnackBottomSheet";
import { ChatFolderAnalytics } from "@/features/chatFolders/ChatFolderAnalytics";
import { useChatFolders } from "@/features/chatFolders/queries";
import { useRoomList, useRoomPress } from "@/features/chatList/roomList";
import { useTogglePinChat, useUpdateChatTitle } from "@/features/chatList/storyChats";
import { chatInfiniteQuery } from "@/features/storyChat/queries";
import type { EpisodeChatRoomListItem } from "@/features/storyChat/records";
import { useEpisodeChatNavigation } from "@/features/storyChat/useEpisodeChatNavigation";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { useFolderDetailDeleteActions, useFolderDetailMoveSheet } from "./useFolderDetailActions";

type Props = {
  folderId: string;
  dismiss: () => void;
  onPressEnterEdit: () => void;
  onPressRename: () => void;
  onPressDelete: () => void;
};

const styles = StyleSheet.create({ entry: { height: 52, paddingHorizontal: 20 } });

/** Menu of the folder. */
function FolderActionSheetContent({
  folderId,
  dismiss,
  onPressEnterEdit,
  onPressRename,
  onPressDelete,
}: Props) {
  // The `btnType` values go to analytics and also act as React keys, so they have to differ from
  // one another.
  const entries = [
    { btnType: "list_manage", label: "채팅방 목록 편집", action: onPressEnterEdit },
    { btnType: "folder_rename", label: "보관함 이름 수정", action: onPressRename },
    { btnType: "folder_delete", label: "보관함 삭제", action: onPressDelete },
  ];
  return (
    <VStack pt={8}>
      {entries.map(({ btnType, label, action }) => (
        <HStack.Pressable
          key={btnType}
          role="button"
          alignItems="center"
          style={styles.entry}
          onPress={() => {
            ChatFolderAnalytics.logEvent("click_folder_chat_bottomsheet_btn", {
              btn_type: btnType,
              folder_id: folderId,
            });
            // Closes the menu first, because renaming opens a modal and deleting opens a dialog.
            dismiss();
            action();
          }}
        >
          <Typo weight="medium">{label}</Typo>
        </HStack.Pressable>
      ))}
    </VStack>
  );
}

export function useFolderDetailScreen() {
  const {
    name: screenName,
    params: { folderId, folderName },
  } = useRootRoute<"FolderDetailScreen">();
  const { goBack } = useRootNavigation();
  const { isFocused } = useNavigation();
  // The route's name is just the starting value. A rename replaces it through `handleRenamed`, and
  // the header, the menu label and the rename modal all read it from here.
  const [displayName, setDisplayName] = useState(folderName);
  const [renameOpen, setRenameOpen] = useState(false);
  const [isEditing, setEditing] = useState(false);

  const list = useRoomList(chatInfiniteQuery.getFolderChats({ folderId }), "chats");
  const { chats, isLoading, failure } = list;
  const { folders } = useChatFolders();
  // The selection works on the ids of the loaded chats, so selecting all doesn't reach pages that
  // haven't been fetched.
  const { selectedIds, allSelected, toggle, toggleAll, clear } = useSelection(chats.map(({ _id }) => _id));
  const { mutateAsync: updateTitle } = useUpdateChatTitle();
  const handlePressPin = useTogglePinChat(list);

  const openEpisodeChat = useEpisodeChatNavigation();
  const { onItemImpression, onPressChat } = useRoomPress<EpisodeChatRoomListItem>({
    getProperties: ({ _id, story }) => ({
      character_id: story._id,
      character_name: story.name,
      chat_id: _id,
      feature_name: "character",
      folder_id: folderId,
      is_adult: story.isAdult,
    }),
    open: ({ _id, story }, funnelId) =>
      openEpisodeChat({ baseSetId: story.baseSetId, characterId: story._id, chatId: _id, funnelId }),
  });
  const move = useFolderDetailMoveSheet({
    folderId,
    folders,
    selectedChatIds: selectedIds,
    onMoveSelectedSuccess: clear,
  });
  // `clear` empties the selection but leaves edit mode on, so the user can go on picking chats
  // after a bulk deletion.
  const deletion = useFolderDetailDeleteActions({
    folderId,
    screenName,
    selectedChatIds: selectedIds,
    onClearSelection: clear,
    // The user may have opened another screen.
    onFolderDeleted: () => isFocused() && goBack(),
  });

  // Returns a handler instead of acting at once, so `setEditMode(true)` can be passed as a press
  // callback. Clearing on entry and on exit keeps the ids of one editing session out of the next.
  const setEditMode = (next: boolean) => () => {
    clear();
    setEditing(next);
  };
  const handlePressMeatball = () =>
    void showSnackBottomSheet({
      accessibilityLabel: displayName,
      // The sheet supplies `dismiss`; the other handlers are those of the render in which the menu
      // was opened.
      content: ({ dismiss }) => (
        <FolderActionSheetContent
          folderId={folderId}
          dismiss={dismiss}
          onPressEnterEdit={setEditMode(true)}
          onPressRename={() => setRenameOpen(true)}
          onPressDelete={deletion.handlePressDeleteFolder}
        />
      ),
    });

  // Later entries win over equal names in the spreads, so their order matters. `listProps`, which
  // the screen reads, arrives through `list`. `isEmpty` needs a finished load without failure:
  // zero chats after an error give false, so the user isn't told that the folder is empty.
  return {
    ...list,
    ...usePullToRefresh(list.refetch),
    ...move,
    ...deletion,
    isEmpty: !isLoading && !failure && chats.length === 0,
    displayName,
    isEditing,
    selectedChatIds: selectedIds,
    allLoadedSelected: allSelected,
    renameOpen,
    renameTarget: { _id: folderId, name: displayName },
    goBack,
    handleRenamed: setDisplayName,
    handleCloseRename: () => setRenameOpen(false),
    handleExitEdit: setEditMode(false),
    handleToggleSelectAll: toggleAll,
    handlePressMeatball,
    handleItemImpression: onItemImpression,
    // The same tap has two meanings: in edit mode it toggles the chat's selection, otherwise it
    // opens the chat.
    handlePressChat: (chat: EpisodeChatRoomListItem, index: number) =>
      isEditing ? toggle(chat._id) : onPressChat(chat, index),
    handlePressPin,
    // Awaits the mutation without catching, so the caller can wait for the new title and also
    // receives a rejection.
    async handleUpdateChatTitle(chatId: string, title: string) {
      await updateTitle({ chatId, title });
    },
  };
}
