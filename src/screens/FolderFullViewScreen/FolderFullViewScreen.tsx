import { CreateChatFolderModal } from "@/components/chatFolders/CreateChatFolderModal";
import { RenameChatFolderModal } from "@/components/chatFolders/RenameChatFolderModal";
import { HeaderTextButton, SelectionHeader } from "@/components/chatList/selection";
import { Button } from "@/components/common/design/Button";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { VStack } from "@/components/common/design/stacks/VStack";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { FolderFullViewList } from "./components/FolderFullViewList";
import { useFolderFullViewScreen } from "./useFolderFullViewScreen";

const TITLE = "보관함";

/** All folders of the reader's chats. */
export default function FolderFullViewScreen() {
  const navigation = useRootNavigation();
  const screen = useFolderFullViewScreen();
  const { isEditing, selectedIds, renameTarget } = screen;
  return (
    <KeyboardScreenLayout
      StickyBottomComponent={
        <VStack ph={16} pv={8}>
          {isEditing ? (
            <Button
              label="삭제"
              fullWidth
              disabled={selectedIds.length === 0}
              loading={screen.isDeleting}
              onPress={screen.handlePressDelete}
            />
          ) : (
            <Button label="새 보관함 만들기" fullWidth onPress={screen.handlePressAddNewFolder} />
          )}
        </VStack>
      }
    >
      {isEditing ? (
        <SelectionHeader
          title={TITLE}
          allSelected={screen.allSelected}
          onPressClose={screen.handleExitEdit}
          onPressToggleSelectAll={screen.handleToggleSelectAll}
        />
      ) : (
        <NavigationHeader
          variant="modal"
          title={TITLE}
          onBackPress={navigation.goBack}
          rightSlot={<HeaderTextButton label="편집" onPress={screen.handleEnterEdit} />}
        />
      )}
      <FolderFullViewList
        folders={screen.folders}
        isLoading={screen.isLoading}
        isEditing={isEditing}
        isRefreshing={screen.isRefreshing}
        failure={screen.failure}
        onRetry={screen.retry}
        rowActions={screen.rowActions}
        selectedIds={selectedIds}
        onPressFolder={screen.handlePressFolder}
        onRequestRename={screen.handleRequestRename}
        onEndReached={screen.fetchNextPage}
        onItemImpression={screen.handleItemImpression}
        onRefresh={screen.refreshPage}
      />
      <CreateChatFolderModal visible={screen.createOpen} onClose={screen.handleCloseCreate} />
      <RenameChatFolderModal
        visible={renameTarget !== null}
        folder={renameTarget}
        onClose={() => screen.handleRequestRename(null)}
      />
    </KeyboardScreenLayout>
  );
}
