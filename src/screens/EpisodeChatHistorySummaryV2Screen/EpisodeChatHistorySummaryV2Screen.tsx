/*
 * Shows the memories of one story chat as a paged list, with bars to choose type, filter and
 * order, and an edit mode to select and delete long-term ones. The list hook supplies the form,
 * the rows and the loading state; the selection hook holds edit mode and the selected ids; the
 * menu hook ties both to the form screen and the deletions. The screen itself holds just the set
 * of expanded rows. It passes all of this down as props, and the analytics properties built here
 * are reused by the buttons.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import { FlatList } from "react-native";
import { Divider } from "@/components/common/design/Divider";
import { Pressable } from "@/components/common/design/Pressable";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import {
  ChatSummaryFilterMap,
  type ChatSummaryListForm,
  ChatSummaryOrderMap,
  ChatSummaryTypeMap,
  useChatSummariesActions,
  useGetChatSummariesV2,
} from "@/features/storyChat/memory/memoryList";
import { useMarkSummaryAsRead } from "@/features/storyChat/memory/memoryV1";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { ChatSummaryActionButtons } from "./ChatSummaryActionButtons";
import { ChatSummaryItem } from "./ChatSummaryItem";
import { ChatSummaryFilters, ChatSummarySubHeader } from "./ChatSummarySubHeader";
import { useSummaryMenu } from "./useSummaryMenu";

type Page = { characterId: string; form: ChatSummaryListForm; isLoading: boolean; totalCount: number };

/** Logs each list that is shown. Returns the shared event properties. */
function useLogSummaryPage({ characterId, form, isLoading, totalCount }: Page) {
  const isFocused = useIsFocused();
  const { filter, orderBy, type } = form;
  // The labels from the maps are logged, not the raw form values, so changing a label there also
  // changes what analytics receives.
  const properties = {
    character_id: characterId,
    current_filter: ChatSummaryFilterMap[filter],
    current_order: ChatSummaryOrderMap[orderBy],
    current_tab: ChatSummaryTypeMap[type],
    feature_name: "character",
    service_detail: "chat",
  };
  // Sees the current properties and count when it fires, without making them dependencies of the
  // effect below.
  const log = useEffectEvent(() =>
    Analytics.logEvent("view_chat_history_summary_page", { ...properties, memory_count: totalCount }),
  );
  // Stands for one distinct list. A total that goes from 12 to 13 changes the string and logs
  // another view, as does a new filter, order or type. The separators keep it from ever being
  // empty, so focus and loading decide whether the effect logs.
  const view = [filter, orderBy, type, totalCount].join(" ");
  // Coming back to the screen logs again even if the list is the same, because isFocused is a
  // dependency. A list that is still loading waits until isLoading turns false, so its count is
  // not sent too early.
  useEffect(() => {
    if (view && isFocused && !isLoading) log();
  }, [isFocused, isLoading, view]);
  return properties;
}

type Props = { selectedCount: number; onPressSelectAll: () => void; onPressDeselectAll: () => void };

/**
 * One button with two jobs: a selection of any size is cleared first. With 1 of 30 selected, the
 * first press deselects it and the next selects all.
 */
const ChatSummaryTopRightElement = ({ selectedCount, onPressSelectAll, onPressDeselectAll }: Props) => (
  <Pressable role="button" hitSlop={10} onPress={selectedCount ? onPressDeselectAll : onPressSelectAll}>
    <Typo size="sm" weight="medium">
      {selectedCount ? "선택 해제" : "전체 선택"}
    </Typo>
  </Pressable>
);

const ChatSummaryItemSeparator = () => <Divider mh={20} mv={8} />;

/**
 * Fills the list and centres its text because the list's content container also has flexGrow;
 * without that it would sit at the top.
 */
const ChatSummaryEmptyMessage = () => (
  <VStack flexGrow={1} alignItems="center" justifyContent="center" p={20}>
    <Typo textAlign="center" fontColor="lineGray2">
      {"요약 메모리가 추가되려면\n더 많은 메시지가 필요해요."}
    </Typo>
  </VStack>
);

/** The memories of a story chat. Long-term ones can be edited. */
export default function EpisodeChatHistorySummaryV2Screen() {
  const { chatId, characterId, isSummaryUpdated } =
    useRootRoute<"EpisodeChatHistorySummaryV2Screen">().params;
  const list = useGetChatSummariesV2(chatId);
  const { form, summaries, totalCount, isCreatable, isLoading, isFetching, failure } = list;
  const selection = useChatSummariesActions();
  const { isEditing, selectedIds, onPressCancelEdit } = selection;
  // Kept here, since rows lose their state when they are recycled.
  const [expandedIds, setExpandedIds] = useState<ReadonlySet<string>>(new Set());
  // Called here and not in the buttons, since each type of memory logs a view while the buttons
  // exist for long-term ones alone.
  const eventProperties = useLogSummaryPage({ characterId, form, isLoading, totalCount });
  const { openForm, openMenu, confirmDeleteSelected } = useSummaryMenu({
    chatId,
    characterId,
    form,
    isCreatable,
    selection,
  });
  useMarkSummaryAsRead(chatId, isSummaryUpdated);
  useLeaveGuard({
    isOn: isEditing,
    // Shows no dialog: it ends edit mode and answers false.
    async ask() {
      onPressCancelEdit();
      return false;
    },
  });

  const toggle = (id: string) => {
    // A copy is needed, since React skips the update when it gets the same Set back.
    const next = new Set(expandedIds);
    // delete returns false when the id was not there, which is the cue to add it. From a and b,
    // toggling a leaves b, while toggling c gives a, b and c.
    if (!next.delete(id)) next.add(id);
    setExpandedIds(next);
  };
  // Waits for fetching as well as loading, so the list shows the loader and not the empty message
  // while rows may still arrive.
  const isEmpty = !summaries.length && !isLoading && !isFetching;

  // The list's key remounts it for a new type, filter or order, so it starts at the top and not at
  // the old scroll offset. Its extraData makes rows redraw when expansion, selection or edit mode
  // changes, which data alone would not reveal. The key of the buttons remounts them for a new
  // filter, order or mode, which ends the running impressions and begins new ones. A failure of
  // the first load replaces the list, while a failure of a later page keeps the rows and adds a
  // retry below them.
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
          onPressDelete={confirmDeleteSelected}
          onPressEdit={selection.onPressEdit}
        />
      ) : null}
    </ScreenLayout>
  );
}
