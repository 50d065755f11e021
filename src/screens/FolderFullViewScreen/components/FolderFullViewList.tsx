/*
 * Shows chat folders in a refreshable list whose rows are selectable while editing and swipeable
 * otherwise. It keeps no state: folders, mode and selection come in as props, and taps, renames,
 * refreshes and paging go back out through callbacks. Both kinds of row report a tap through
 * onPressFolder, so the parent decides whether it selects or opens.
 */
import { StyleSheet, View } from "react-native";
import { SelectableFolderRow } from "@/components/chatFolders/FolderCard";
import { SwipeableFolderCard } from "@/components/chatFolders/SwipeableFolderCard";
import { openRow } from "@/components/chatList/openRow";
import { EmptyCase } from "@/components/common/design/EmptyCase";
import type { ItemImpressionProps } from "@/components/common/impressions/useItemImpressions";
import { CustomRefreshFlatList } from "@/components/common/lists/CustomRefreshFlatList";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import type { FolderRowActions } from "@/features/chatFolders/folderRows";
import type { ChatFolder } from "@/features/chatFolders/records";

type Props = {
  folders: ChatFolder[];
  isLoading: boolean;
  isEditing: boolean;
  isRefreshing: boolean;
  /**
   * Only "next" adds a retry footer below the rows. Without rows, either value replaces the empty
   * text.
   */
  failure?: "all" | "next";
  onRetry: () => void;
  rowActions: FolderRowActions;
  selectedIds: string[];
  onPressFolder: (folder: ChatFolder, index: number) => void;
  onRequestRename: (folder: ChatFolder) => void;
  onEndReached: () => void;
  onItemImpression: ItemImpressionProps<ChatFolder>["onItemImpression"];
  onRefresh: () => void;
};

/**
 * Both styles grow so that the empty view fills the list and its content is centred in the free
 * height instead of sitting at the top.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  middle: { flexGrow: 1, alignItems: "center", justifyContent: "center", paddingHorizontal: 24 },
});

export function FolderFullViewList({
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
  // A failure is checked first, so a list that could not be loaded is not presented as having no
  // folders. While isLoading is true, the loader covers both views.
  const emptyView = failure ? (
    <ListFailure onRetry={onRetry} />
  ) : (
    <EmptyCase title="보관함이 없어요" description="Tip. 자동 정리 시 동일 작품을 한번에 정리할 수 있어요" />
  );
  // extraData is a new array on each render, which lets rows follow the mode and the selection
  // even when folders stays the same array. Scrolling closes the open swipe row.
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
