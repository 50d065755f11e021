import { MoveChatsSheet } from "@/components/chatFolders/MoveChatsSheet";
import { RenameChatFolderModal } from "@/components/chatFolders/RenameChatFolderModal";
import { EpisodeChatRoomList } from "@/components/chatList/EpisodeChatRoomList";
import { FolderDetailEditBottomBar } from "@/components/chatList/selection";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { EmptyFolder } from "./components/EmptyFolder";
import { FolderDetailHeader } from "./components/FolderDetailHeader";
import { useFolderDetailScreen } from "./hooks/useFolderDetailScreen";

/** The chats of one folder. */
export default function FolderDetailScreen() {
  const screen = useFolderDetailScreen();
  const { isEditing, selectedChatIds, isRefreshing, refreshPage, moveChatsSheetOptions } = screen;
  return (
    <KeyboardScreenLayout
      StickyBottomComponent={
        isEditing && (
          <FolderDetailEditBottomBar
            selectedCount={selectedChatIds.length}
            isDeleting={screen.isDeleting}
            onPressMove={screen.handlePressMoveSelected}
            onPressDelete={screen.handlePressDeleteSelected}
          />
        )
      }
    >
      <FolderDetailHeader
        allLoadedSelected={screen.allLoadedSelected}
        displayName={screen.displayName}
        isEditing={isEditing}
        onPressBack={screen.goBack}
        onPressCloseEdit={screen.handleExitEdit}
        onPressMeatball={screen.handlePressMeatball}
        onPressToggleSelectAll={screen.handleToggleSelectAll}
      />
      {screen.isEmpty ? (
        <EmptyFolder
          isRefreshing={isRefreshing}
          onRefresh={refreshPage}
          onPressShowChatList={screen.goBack}
        />
      ) : (
        <EpisodeChatRoomList
          {...screen.listProps}
          isEditing={isEditing}
          selectedChatIds={selectedChatIds}
          isRefreshing={isRefreshing}
          refreshPage={refreshPage}
          onItemImpression={screen.handleItemImpression}
          onPressChat={screen.handlePressChat}
          onPressDeleteChat={screen.handlePressDeleteSingleChat}
          onPressUpdateChatTitle={screen.handleUpdateChatTitle}
          onPressPin={screen.handlePressPin}
          onPressMoveToFolder={screen.handleLongPressMoveToFolder}
        />
      )}
      <RenameChatFolderModal
        visible={screen.renameOpen}
        folder={screen.renameTarget}
        onClose={screen.handleCloseRename}
        onRenamed={screen.handleRenamed}
      />
      <MoveChatsSheet
        visible={moveChatsSheetOptions !== null}
        options={moveChatsSheetOptions}
        onDismiss={screen.handleDismissMoveChatsSheet}
      />
    </KeyboardScreenLayout>
  );
}
