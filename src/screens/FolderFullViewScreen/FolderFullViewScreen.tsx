/*
 * Shows the chat folders as a list with an edit mode for deleting several at once.
 * `FolderFullViewScreen` takes state and handlers from `useFolderFullViewScreen` and hands them to
 * `FolderFullViewList`, which draws the rows and the loading, empty and failure views. `isEditing`
 * switches three places together: the header, the button at the bottom and the kind of row. The
 * modals for creating and renaming are mounted beside the list and open through values of the
 * hook.
 */
import { StyleSheet, View } from "react-native";
import { CreateChatFolderModal } from "@/components/chatFolders/CreateChatFolderModal";
import { SelectableFolderRow } from "@/components/chatFolders/FolderCard";
import { RenameChatFolderModal } from "@/components/chatFolders/RenameChatFolderModal";
import { SwipeableFolderCard } from "@/components/chatFolders/SwipeableFolderCard";
import { openRow } from "@/components/chatList/openRow";
import { HeaderTextButton, SelectionHeader } from "@/components/chatList/selection";
import { Button } from "@/components/common/design/Button";
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { VStack } from "@/components/common/design/stacks/VStack";
import type { ItemImpressionProps } from "@/components/common/impressions/useItemImpressions";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { CustomRefreshFlatList } from "@/components/common/lists/CustomRefreshFlatList";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import type { FolderRowActions } from "@/features/chatFolders/folderRows";
import type { ChatFolder } from "@/features/chatFolders/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useFolderFullViewScreen } from "./useFolderFullViewScreen";

type Props = {
  folders: ChatFolder[];
  isLoading: boolean;
  isEditing: boolean;
  isRefreshing: boolean;
  /**
   * "next" adds a retry footer below the rows. Either value replaces the empty message with a
   * failure view when there are no folders.
   */
  failure?: "all" | "next";
  onRetry: () => void;
  rowActions: FolderRowActions;
  selectedIds: string[];
  /**
   * Called in both modes, for a toggle as well as for a normal press; the list doesn't tell them
   * apart, so the handler has to know the mode.
   */
  onPressFolder: (folder: ChatFolder, index: number) => void;
  onRequestRename: (folder: ChatFolder) => void;
  onEndReached: () => void;
  onItemImpression: ItemImpressionProps<ChatFolder>["onItemImpression"];
  onRefresh: () => void;
};

/**
 * Both styles grow so that the loading, empty or failure view can be centred in the full height of
 * the list.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  middle: { flexGrow: 1, alignItems: "center", justifyContent: "center", paddingHorizontal: 24 },
});

function FolderFullViewList({
  folders,
  isLoading,
  isEditing,
  isRefreshing,
  failure,
  onRetry,
  rowActions,
  selectedIds,
  onPressFolder,
  onRequestRename,
  onEndReached,
  onItemImpression,
  onRefresh,
}: Props) {
  // Without folders a failure must not look like an empty result, so it is checked first.
  // `ListEmptyComponent` below puts loading ahead of both, which keeps either view from flashing
  // up during the first load.
  const emptyView = failure ? (
    <ListFailure onRetry={onRetry} />
  ) : (
    <EmptyCase title="보관함이 없어요" description="Tip. 자동 정리 시 동일 작품을 한번에 정리할 수 있어요" />
  );
  // `extraData` names the values that rows depend on besides `data`, so that a change of mode or
  // selection redraws them. The threshold of 0.7 is measured in visible list lengths: with a list
  // 800 high, `onEndReached` fires once the end is within 560. Scrolling also closes a row left
  // open by a swipe. With 20 folders and `failure` "next", the 20 rows stay and the retry footer
  // follows them.
  return (
    <CustomRefreshFlatList
      data={folders}
      extraData={[isEditing, selectedIds, rowActions]}
      keyExtractor={({ _id }) => _id}
      renderItem={({ item, index }) =>
        isEditing ? (
          <SelectableFolderRow
            folder={item}
            isSelected={selectedIds.includes(item._id)}
            onToggle={() => onPressFolder(item, index)}
          />
        ) : (
          <SwipeableFolderCard
            folder={item}
            rowActions={rowActions}
            onPress={() => onPressFolder(item, index)}
            onRequestRename={onRequestRename}
          />
        )
      }
      refreshControl={{ refreshing: isRefreshing, onRefresh }}
      onScroll={() => void openRow.close()}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.7}
      onItemImpression={onItemImpression}
      ListEmptyComponent={<View style={styles.middle}>{isLoading ? <ListLoading /> : emptyView}</View>}
      ListFooterComponent={failure === "next" ? <NextPageFailure onRetry={onRetry} /> : undefined}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
    />
  );
}

/**
 * Shared by both headers, so the title stays the same when edit mode is switched.
 */
const TITLE = "보관함";

export default function FolderFullViewScreen() {
  const navigation = useRootNavigation();
  const screen = useFolderFullViewScreen();
  // `renameTarget` is both the folder to rename and the open flag of its modal: a row's request
  // sets a folder, and closing sends null through the same `handleRequestRename`.
  const { isEditing, selectedIds, renameTarget } = screen;
  // The bottom area is filled in both modes, with deletion while editing and creation otherwise.
  // Deleting is disabled at zero selected folders and shows a loading state while `isDeleting` is
  // true. The list gets `fetchNextPage` for reaching its end but `retry` for both failure views,
  // so the hook decides what has to be loaded again.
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
