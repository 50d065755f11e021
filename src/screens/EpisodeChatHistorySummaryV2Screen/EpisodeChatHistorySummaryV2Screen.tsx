import { useState } from "react";
import { FlatList } from "react-native";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import { useChatSummariesActions, useGetChatSummariesV2 } from "@/features/storyChat/memory/memoryList";
import { useMarkSummaryAsRead } from "@/features/storyChat/memory/memoryV1";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { ChatSummaryActionButtons } from "./components/ChatSummaryActionButtons";
import { ChatSummaryEmptyMessage } from "./components/ChatSummaryEmptyMessage";
import { ChatSummaryFilters } from "./components/ChatSummaryFilters";
import { ChatSummaryItem } from "./components/ChatSummaryItem";
import { ChatSummaryItemSeparator } from "./components/ChatSummaryItemSeparator";
import { ChatSummarySubHeader } from "./components/ChatSummarySubHeader";
import { ChatSummaryTopRightElement } from "./components/ChatSummaryTopRightElement";
import { useLogSummaryPage } from "./components/useLogSummaryPage";
import { useSummaryMenu } from "./components/useSummaryMenu";

/** What a story chat keeps in mind. The long-term memories can be corrected. */
export default function EpisodeChatHistorySummaryV2Screen() {
  const { chatId, characterId, isSummaryUpdated } =
    useRootRoute<"EpisodeChatHistorySummaryV2Screen">().params;
  const list = useGetChatSummariesV2(chatId);
  const { form, summaries, totalCount, isCreatable, isLoading, isFetching, failure } = list;
  const selection = useChatSummariesActions();
  const { isEditing, selectedIds, onPressCancelEdit } = selection;
  // Kept here: a row that scrolls far away forgets its own state.
  const [expandedIds, setExpandedIds] = useState<ReadonlySet<string>>(new Set());
  const eventProperties = useLogSummaryPage({ characterId, form, isLoading, totalCount });
  const { openForm, openMenu, askToDeleteSelected } = useSummaryMenu({
    chatId,
    characterId,
    form,
    isCreatable,
    selection,
  });
  useMarkSummaryAsRead(chatId, isSummaryUpdated);
  useLeaveGuard({
    isOn: isEditing,
    async ask() {
      onPressCancelEdit();
      return false;
    },
  });

  const toggle = (id: string) => {
    const next = new Set(expandedIds);
    if (!next.delete(id)) next.add(id);
    setExpandedIds(next);
  };
  const isEmpty = !summaries.length && !isLoading && !isFetching;

  return (
    <ScreenLayout>
      <TopNavigation
        back
        title="요약 메모리"
        onPressBack={isEditing ? onPressCancelEdit : undefined}
        RightElement={
          isEditing ? (
            <ChatSummaryTopRightElement
              selectedCount={selectedIds.size}
              onPressSelectAll={() => selection.onPressSelectAll(summaries)}
              onPressDeselectAll={selection.onPressDeselectAll}
            />
          ) : null
        }
      />
      <ChatSummaryFilters
        currentFilter={form.filter}
        currentType={form.type}
        isEditing={isEditing}
        onPressFilter={list.onPressFilter}
        onPressType={list.onPressType}
      />
      <ChatSummarySubHeader
        currentFilter={form.filter}
        currentOrderBy={form.orderBy}
        currentType={form.type}
        isEditing={isEditing}
        selectedCount={selectedIds.size}
        totalCount={isLoading || failure === "all" ? undefined : totalCount}
        onPressOrderBy={list.onPressOrderBy}
      />
      {failure === "all" ? (
        <ListFailure title="메모리를 불러오지 못했어요" onRetry={list.retry} />
      ) : (
        <FlatList
          key={`${form.type} ${form.filter} ${form.orderBy}`}
          data={summaries}
          extraData={[expandedIds, selectedIds, isEditing]}
          keyExtractor={({ _id }) => _id}
          contentContainerStyle={{ flexGrow: 1, paddingVertical: 4 }}
          ItemSeparatorComponent={ChatSummaryItemSeparator}
          renderItem={({ item }) => (
            <ChatSummaryItem
              item={item}
              currentType={form.type}
              isEditing={isEditing}
              isExpanded={expandedIds.has(item._id)}
              selectedIds={selectedIds}
              onPressHead={toggle}
              onPressMore={openMenu}
              onSelectItem={selection.onSelectItem}
            />
          )}
          ListEmptyComponent={isEmpty ? <ChatSummaryEmptyMessage /> : <ListLoading />}
          ListFooterComponent={
            failure === "next" ? <NextPageFailure onRetry={list.retry} isRetrying={isFetching} /> : null
          }
          onEndReachedThreshold={0.5}
          onEndReached={list.handleFetchNextPage}
        />
      )}
      {form.type === "longTerm" ? (
        <ChatSummaryActionButtons
          key={`${form.filter} ${form.orderBy} ${isEditing}`}
          eventProperties={eventProperties}
          isCreatable={isCreatable}
          isEditing={isEditing}
          isEmpty={!summaries.length}
          selectedCount={selectedIds.size}
          onPressAdd={() => openForm()}
          onPressCancelEdit={onPressCancelEdit}
          onPressDelete={askToDeleteSelected}
          onPressEdit={selection.onPressEdit}
        />
      ) : null}
    </ScreenLayout>
  );
}
