/*
 * Draws a list of chats and owns the state its rows share: the id of the row being renamed. That
 * id and `isEditing` reach the rows as `context`, while the selection stays with the caller and
 * arrives as a plain `isSelected`. Paging, refresh and retry are the caller's callbacks; the list
 * decides when to run them. Scrolling or leaving the list closes the swiped row through the shared
 * `openRow`.
 */
import { type ReactElement, type ReactNode, type Ref, useEffect, useState } from "react";
import { type FlatList, type FlatListProps, StyleSheet, View } from "react-native";
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import type { ItemImpressionProps } from "@/components/common/impressions/useItemImpressions";
import { CustomRefreshFlatList } from "@/components/common/lists/CustomRefreshFlatList";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import type { ChatRoomRowContext } from "./ChatRoomRow";
import { openRow } from "./openRow";

export type ChatRoomListProps<Item> = Pick<
  FlatListProps<Item>,
  "onScroll" | "onLayout" | "onContentSizeChange"
> &
  Pick<ItemImpressionProps<Item>, "onItemImpression"> & {
    ref?: Ref<FlatList<Item>>;
    data: Item[];
    /**
     * Matched against the `_id` of the items, so other ids of a record select nothing.
     */
    selectedChatIds?: string[];
    /** Impressions are tracked only while active. */
    isActive?: boolean;
    isLoading?: boolean;
    isEditing?: boolean;
    isRefreshing?: boolean;
    hasNextPage?: boolean;
    /**
     * Asked for near the end of the list and only while `hasNextPage` is true. With the threshold
     * of 0.7, a list 800 points high asks within 560 points of the end.
     */
    fetchNextPage?: () => void;
    /** Enables pull to refresh. */
    refreshPage?: () => void;
    /** "all": the first page failed. "next": a following page failed. */
    failure?: "all" | "next";
    /**
     * Offered in an empty list after either failure, and in the footer when a following page
     * failed below existing rows.
     */
    retry?: () => void;
    ListHeaderComponent?: ReactElement;
  };

/** Props that the list passes to each of its rows. */
export type ChatRoomItemProps<Item> = {
  item: Item;
  index: number;
  isSelected: boolean;
  context: ChatRoomRowContext;
};

type Props<Item> = ChatRoomListProps<Item> & {
  emptyDescription?: string;
  paddingBottom?: number;
  renderItem: (row: ChatRoomItemProps<Item>) => ReactElement;
};

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  empty: { flexGrow: 1, alignItems: "center", justifyContent: "center", paddingVertical: 40 },
});

/** Shared list of chats: paging, refresh, empty state and renaming one row at a time. */
export function BaseChatRoomList<Item extends { _id: string }>({
  data,
  selectedChatIds = [],
  isActive = true,
  isLoading = false,
  isEditing = false,
  isRefreshing = false,
  hasNextPage = false,
  fetchNextPage,
  refreshPage,
  failure,
  retry = () => {},
  emptyDescription = "원하는 스토리를 플레이해 보세요.",
  paddingBottom,
  renderItem,
  onScroll,
  ...props
}: Props<Item>) {
  // One id for the whole list, so two rows cannot be renamed at once. The empty string means that
  // no row is.
  const [currentlyEditingId, setCurrentlyEditingId] = useState("");
  const context: ChatRoomRowContext = { isEditing, currentlyEditingId, setCurrentlyEditingId };
  // The cleanup runs when the list turns inactive or unmounts. An inactive list registers none, so
  // its unmounting does not close a row that was opened in another list.
  useEffect(() => {
    if (isActive) return () => void openRow.close();
  }, [isActive]);

  // This return has to stay below the hooks, which must run in the same order on every render.
  if (isLoading) return <ListLoading />;
  return (
    <CustomRefreshFlatList
      {...props}
      data={data}
      keyExtractor={({ _id }) => `chat-${_id}`}
      renderItem={({ item, index }) =>
        renderItem({ item, index, isSelected: selectedChatIds.includes(item._id), context })
      }
      trackingEnable={isActive}
      refreshControl={{
        enabled: refreshPage !== undefined,
        refreshing: isRefreshing,
        onRefresh: () => refreshPage?.(),
      }}
      onScroll={(event) => {
        // Runs before the caller's handler, and also when no `onScroll` was passed.
        openRow.close();
        onScroll?.(event);
      }}
      onEndReachedThreshold={0.7}
      onEndReached={() => hasNextPage && fetchNextPage?.()}
      ListEmptyComponent={
        <View style={styles.empty}>
          {failure && <ListFailure onRetry={retry} />}
          {/* After deleting all loaded chats, the next page may still have some. */}
          {!failure && !hasNextPage && (
            <EmptyCase title="대화 목록이 비어있어요." description={emptyDescription} />
          )}
        </View>
      }
      ListFooterComponent={
        failure === "next" && data.length > 0 ? <NextPageFailure onRetry={retry} /> : undefined
      }
      contentContainerStyle={[styles.content, { paddingBottom }]}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      initialNumToRender={5}
      windowSize={7}
      maxToRenderPerBatch={7}
      updateCellsBatchingPeriod={50}
    />
  );
}

/** Row above a chat list with its actions. */
export const ListHeading = ({ children }: { children: ReactNode }) => (
  <HStack alignItems="center" justifyContent="space-between" pl={16} pr={8} style={{ minHeight: 48 }}>
    <Typo accessibilityRole="header" size="sm" weight="semibold">
      채팅 목록
    </Typo>
    <HStack alignItems="center">{children}</HStack>
  </HStack>
);
