/*
 * Loads a chat's memories page by page for a form of type, filter and order. Every choice goes
 * into the form, and the form goes into the query, so a press changes which list is asked for. The
 * order of each type is remembered aside while another type is shown.
 */
import { useState } from "react";
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { useActionSheet } from "@/components/common/popups/useActionSheet";
import { chatInfiniteQuery } from "@/features/storyRooms/chatInfiniteQuery";
import { usePagedList } from "@/services/query/usePagedList";
import {
  ChatSummaryFilterMap,
  ChatSummaryFilters,
  type ChatSummaryListForm,
  ChatSummaryOrderMap,
  ChatSummaryOrders,
  type ChatSummaryType,
  MAX_USER_SUMMARY_COUNT,
} from "./constants";

const START: ChatSummaryListForm = { type: "longTerm", filter: "all", orderBy: "newest" };

/**
 * For the other types orderBy stays in the form but is left out of the query.
 */
export const isOrdered = (type: ChatSummaryType) => type === "longTerm" || type === "shortTerm";

/** The memories of a chat, as the reader has chosen to see them. */
export function useGetChatSummariesV2(chatId: string) {
  const showActionSheet = useActionSheet();
  const [form, setForm] = useState(START);
  // The last order of each type; a type without an entry starts with newest.
  const [orders, setOrders] = useState<Partial<Record<ChatSummaryType, ChatSummaryListForm["orderBy"]>>>({});
  const { type, filter, orderBy } = form;
  const { firstPage, fetchNextPage, ...list } = usePagedList(
    chatInfiniteQuery.getChatSummariesV2({
      chatId,
      filter,
      type,
      ...(isOrdered(type) && { orderBy }),
    }),
    ({ summaries }) => summaries,
  );

  function onPressType(next: ChatSummaryType) {
    // The order is saved under the type being left, then the next type's own order is restored.
    // The filter isn't remembered and starts again at all.
    setOrders({ ...orders, [type]: orderBy });
    setForm({ type: next, filter: "all", orderBy: orders[next] ?? "newest" });
  }

  function onPressFilter() {
    // From another type, the first press only switches to longTerm; the sheet opens with a press
    // made there.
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
            // Stored here too, because onPressType reads orders as of its render: pressing the
            // current type again would otherwise fall back to newest.
            setOrders({ ...orders, [type]: each });
            setForm({ ...form, orderBy: each });
          }}
        />
      )),
    });
  }

  // Both counts are read from the first page and are taken as 0 until it is there.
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
