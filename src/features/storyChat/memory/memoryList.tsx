/*
 * Holds the state behind a room's memory list: one hook chooses and loads the list, the other
 * tracks which memories are selected for deletion. Type, filter and order live in one form that
 * feeds the paged query, so changing the form switches to another list. The selection is
 * independent of that query and receives the summaries from its caller.
 */
import { useState } from "react";
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { Dialog } from "@/components/common/popups/Dialog";
import { useActionSheet } from "@/components/common/popups/useActionSheet";
import { chatInfiniteQuery } from "@/features/storyChat/queries";
import type { ChatSummaryV2 } from "@/features/storyChat/records";
import { usePagedList } from "@/services/query/usePagedList";

export const ChatSummaryTypes = ["longTerm", "shortTerm", "relationship", "goal"] as const;
export type ChatSummaryType = (typeof ChatSummaryTypes)[number];
export const ChatSummaryTypeMap = {
  longTerm: "장기 기억",
  shortTerm: "단기 기억",
  relationship: "관계도",
  goal: "목표",
} as const satisfies Record<ChatSummaryType, string>;

const ChatSummaryOrders = ["newest", "oldest"] as const;
export type ChatSummaryOrder = (typeof ChatSummaryOrders)[number];
export const ChatSummaryOrderMap = {
  newest: "최신순",
  oldest: "오래된순",
} as const satisfies Record<ChatSummaryOrder, string>;

const ChatSummaryFilters = ["all", "createdByUser"] as const;
export type ChatSummaryFilter = (typeof ChatSummaryFilters)[number];
export const ChatSummaryFilterMap = {
  all: "전체",
  createdByUser: "직접 추가",
} as const satisfies Record<ChatSummaryFilter, string>;

/** Maximum of the user's own memories in one room. */
export const MAX_USER_SUMMARY_COUNT = 100;

export type ChatSummaryListForm = {
  type: ChatSummaryType;
  filter: ChatSummaryFilter;
  orderBy: ChatSummaryOrder;
};

const INITIAL_FORM: ChatSummaryListForm = { type: "longTerm", filter: "all", orderBy: "newest" };

/**
 * The other two types have no order, so their query is built without `orderBy`.
 */
export const hasOrder = (type: ChatSummaryType) => type === "longTerm" || type === "shortTerm";

/** A room's memories, with their type, filter and order. */
export function useGetChatSummariesV2(chatId: string) {
  const showActionSheet = useActionSheet();
  const [form, setForm] = useState(INITIAL_FORM);
  // The form knows just the current type's order. This record keeps the orders of types shown
  // before.
  const [orders, setOrders] = useState<Partial<Record<ChatSummaryType, ChatSummaryListForm["orderBy"]>>>({});
  const { type, filter, orderBy } = form;
  const { firstPage, fetchNextPage, ...list } = usePagedList(
    chatInfiniteQuery.getChatSummariesV2({
      chatId,
      filter,
      type,
      ...(hasOrder(type) && { orderBy }),
    }),
    ({ summaries }) => summaries,
  );

  // Saves the order of the type being left and restores that of the next one. If longTerm was on
  // "oldest", going to goal shows "newest", and coming back shows "oldest" again. The filter
  // doesn't survive the switch.
  function onPressType(next: ChatSummaryType) {
    setOrders({ ...orders, [type]: orderBy });
    setForm({ type: next, filter: "all", orderBy: orders[next] ?? "newest" });
  }

  function onPressFilter() {
    // On another type, the press leads back to the long-term list instead of opening the filter
    // sheet.
    if (type !== "longTerm") return onPressType("longTerm");
    showActionSheet({
      actions: ChatSummaryFilters.map((each) => (
        <ActionSheetItem
          key={each}
          title={ChatSummaryFilterMap[each]}
          selected={each === filter}
          onPress={() => setForm({ ...form, filter: each })}
        />
      )),
    });
  }

  function onPressOrderBy() {
    showActionSheet({
      actions: ChatSummaryOrders.map((each) => (
        <ActionSheetItem
          key={each}
          title={ChatSummaryOrderMap[each]}
          selected={each === orderBy}
          onPress={() => {
            // Both states change together, so the remembered order matches the one on screen.
            setOrders({ ...orders, [type]: each });
            setForm({ ...form, orderBy: each });
          }}
        />
      )),
    });
  }

  // The counts come from the first page. Until it has loaded, the total is 0 and adding is
  // allowed.
  return {
    ...list,
    form,
    summaries: list.items,
    totalCount: firstPage?.totalCount ?? 0,
    isCreatable: (firstPage?.userCreatedCount ?? 0) < MAX_USER_SUMMARY_COUNT,
    handleFetchNextPage: fetchNextPage,
    onPressType,
    onPressFilter,
    onPressOrderBy,
  };
}

/**
 * Maps the id of a selected memory to its creator, so user-created ones can be counted without
 * looking them up in the list.
 */
type Selection = ReadonlyMap<string, ChatSummaryV2["createdBy"]>;

/**
 * Shared as the empty selection, so it must not be mutated; changes are made on a copy.
 */
const NONE: Selection = new Map();

/** Selects several memories for deletion. */
export function useChatSummariesActions() {
  const [isEditing, setIsEditing] = useState(false);
  const [selectedIds, setSelectedIds] = useState(NONE);

  // Clears the selection and leaves edit mode. It sends no request, which is why cancelling can
  // use it as well.
  const handleDelete = () => {
    setSelectedIds(NONE);
    setIsEditing(false);
  };

  return {
    isEditing,
    selectedIds,
    onPressEdit: () => setIsEditing(true),
    onPressCancelEdit() {
      // With nothing selected there is nothing to lose, so no question is asked.
      if (!selectedIds.size) return handleDelete();
      void Dialog.show({
        title: "편집을 취소하시겠어요?",
        description: "저장하지 않은 변경사항이 모두 사라져요",
        primaryActionLabel: "확인",
        secondaryActionLabel: "취소",
        onPressPrimaryAction: handleDelete,
      });
    },
    // Covers just the summaries passed in and replaces the earlier selection.
    onPressSelectAll: (summaries: ChatSummaryV2[]) =>
      setSelectedIds(new Map(summaries.map(({ _id, createdBy }) => [_id, createdBy]))),
    onPressDeselectAll: () => setSelectedIds(NONE),
    onSelectItem(id: string, createdBy: ChatSummaryV2["createdBy"]) {
      // React needs a new Map to notice the change.
      const next = new Map(selectedIds);
      // `delete` returns false for an id that wasn't selected, which turns this into a toggle.
      if (!next.delete(id)) next.set(id, createdBy);
      setSelectedIds(next);
    },
    handleDelete,
  };
}
