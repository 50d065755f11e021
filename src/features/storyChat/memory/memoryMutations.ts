/*
 * Adds, edits and deletes long-term memories and applies the result to the cached list, so the
 * screen changes without a refetch. Each exported hook describes its request, toast text, page
 * edit and analytics event, and one shared mutation runs them. After a success, the list on screen
 * is edited in place and the chat's other cached lists are dropped; after a failure, the list on
 * screen is read again. The caller must pass the filter and order that are on screen, since they
 * determine which cached list is edited.
 */
import { hashKey, useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import {
  deleteChatSummariesV2,
  deleteMultipleChatSummariesV2,
  patchChatSummariesV2,
  postChatSummariesV2,
} from "@/features/storyChat/api";
import { chatInfiniteQuery } from "@/features/storyChat/queries";
import type { ChatSummaryPosition, ChatSummaryV2, ChatSummaryV2Page } from "@/features/storyChat/records";
import { Analytics } from "@/services/analytics/Analytics";
import { useInfiniteQueryClientMutation } from "@/services/query/pageEdits";
import type { ChatSummaryListForm } from "./memoryList";

type InsertPosition = { orderBy: "newest" | "oldest"; position?: ChatSummaryPosition };

/** Inserts a new memory at the server's position, if that page is loaded. */
export function insertIntoPages(
  pages: ChatSummaryV2Page[],
  added: ChatSummaryV2,
  { orderBy, position }: InsertPosition,
) {
  // Gives -1 for a page without the reference memory, which `findPage` uses to skip that page.
  const findReference = ({ summaries }: ChatSummaryV2Page) =>
    summaries.findIndex(({ _id }) => _id === position?.referenceSummaryId);
  // A refetch may have added it already.
  const isKnown = pages.some(({ summaries }) => summaries.some(({ _id }) => _id === added._id));
  // Chooses the page that receives the memory, or -1 for none. A reference on the second page
  // gives 1, and one that isn't loaded gives -1. Without a position, the newest-first order takes
  // the first page and the oldest-first order the last loaded one.
  const findPage = () => {
    if (isKnown) return -1;
    if (position) return pages.findIndex((page) => findReference(page) >= 0);
    return orderBy === "newest" ? 0 : pages.length - 1;
  };
  // With the reference at index 1, "above" inserts at 1 and pushes it down, while "below" inserts
  // at 2. The result counts only for the target page, because elsewhere the reference isn't found.
  const findIndexInPage = (page: ChatSummaryV2Page) => {
    if (position) return findReference(page) + (position.placement === "below" ? 1 : 0);
    return orderBy === "newest" ? 0 : page.summaries.length;
  };
  // Found once from the whole list, since the returned function sees a single page at a time.
  const target = findPage();

  return (page: ChatSummaryV2Page, index: number): ChatSummaryV2Page => {
    // Leaves the counts alone too. A refetched list that has the memory already includes it in
    // them.
    if (target < 0) return page;
    const insertAt = findIndexInPage(page);
    return {
      ...page,
      ...(index === target && {
        summaries: [...page.summaries.slice(0, insertAt), added, ...page.summaries.slice(insertAt)],
      }),
      ...(index === 0 && {
        totalCount: page.totalCount + 1,
        userCreatedCount: page.userCreatedCount + 1,
      }),
    };
  };
}

/** Removes memories from a page. The first page also contains the counts of the whole list. */
const removeFromPage =
  (ids: string[], userCreatedCount: number) =>
  (page: ChatSummaryV2Page, index: number): ChatSummaryV2Page => ({
    ...page,
    summaries: page.summaries.filter(({ _id }) => !ids.includes(_id)),
    ...(index === 0 && {
      totalCount: page.totalCount - ids.length,
      userCreatedCount: page.userCreatedCount - userCreatedCount,
    }),
  });

/** The long-term list on screen. */
type MemoryList = Pick<ChatSummaryListForm, "filter" | "orderBy"> & {
  chatId: string;
  characterId: string;
};

/**
 * Receives the page's index because only the first page's counts are adjusted.
 */
type EditPage = (page: ChatSummaryV2Page, index: number) => ChatSummaryV2Page;

/**
 * What differs between the mutations. `edit` gets the variables, the server's response and the
 * loaded pages, and returns the function that is applied page by page.
 */
type MemoryChange<Variables, Response> = {
  mutationFn: (variables: Variables) => Promise<Response>;
  successText: string;
  /** Edits the cached pages of the list. */
  edit: (variables: Variables, response: Response, pages: ChatSummaryV2Page[]) => EditPage;
  event: (variables: Variables) => [name: string, properties?: object];
};

/** Changes memories: shows a toast, edits the cached list and logs the event. */
function useChatSummaryMutation<Variables, Response>(
  { chatId, characterId, filter, orderBy }: MemoryList,
  { mutationFn, successText, edit, event }: MemoryChange<Variables, Response>,
) {
  const queryClient = useQueryClient();
  const { mutatePage } = useInfiniteQueryClientMutation();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  // Has to give the same key as the query of the list on screen; with another filter or order, the
  // edit would miss that list.
  const shown = chatInfiniteQuery.getChatSummariesV2({ chatId, filter, orderBy, type: "longTerm" });

  return useMutation({
    mutationFn,
    onSuccess(response, variables) {
      toast({ title: successText });
      // Without a cached list there are no pages, and the edit gets an empty array.
      const pages = queryClient.getQueryData(shown.queryKey)?.pages ?? [];
      mutatePage<ChatSummaryV2Page>(shown, edit(variables, response, pages));
      // Lists with another order or filter are outdated.
      queryClient.removeQueries({
        queryKey: chatInfiniteQuery.getChatSummariesV2._def,
        // Limits the removal to this chat and spares the list just edited. With "all" and "newest"
        // on screen, the "oldest" and "createdByUser" lists go, as do those of other memory types,
        // and they are loaded anew when next shown.
        predicate: ({ queryKey, queryHash }) =>
          (queryKey[1] as { chatId?: string }).chatId === chatId && queryHash !== hashKey(shown.queryKey),
      });
      // The event's own properties are spread last, so they would override a common one of the
      // same name.
      const [name, properties] = event(variables);
      Analytics.logEvent(name, {
        character_id: characterId,
        feature_name: "character",
        service_detail: "chat",
        ...properties,
      });
    },
    onError(error) {
      handleErrorWithToast(error);
      // The memory may be deleted already, or only the response was lost.
      void queryClient.invalidateQueries({ queryKey: shown.queryKey });
    },
  });
}

/**
 * `orderBy` and `position` are sent to the server and also decide where the cached list shows the
 * new memory.
 */
type PostChatSummariesV2Variables = Pick<MemoryList, "orderBy"> & {
  title: string;
  summary: string;
  position?: ChatSummaryPosition;
};

const ADD_TYPES = { above: "위로 추가", below: "아래에 추가" };

/**
 * Names the way a memory was added for the analytics event; without a position, it counts as added
 * directly.
 */
export const getAddType = (position?: ChatSummaryPosition) =>
  position ? ADD_TYPES[position.placement] : "직접 추가";

export const usePostChatSummariesV2 = (list: MemoryList) =>
  useChatSummaryMutation(list, {
    mutationFn: (variables: PostChatSummariesV2Variables) =>
      postChatSummariesV2({ chatId: list.chatId, ...variables }),
    successText: "메모리를 추가했어요",
    // Uses the server's response, because the new memory's id is known only from there.
    edit: (placement, added, pages) => insertIntoPages(pages, added, placement),
    event: ({ position }) => ["process_chat_history_summary_add_done", { add_type: getAddType(position) }],
  });

type PatchChatSummariesV2Variables = { summaryId: string; title: string; summary: string };

export const usePatchChatSummariesV2 = (list: MemoryList) =>
  useChatSummaryMutation(list, {
    // The texts sent here are also written into the cached memory, as the response isn't used for
    // that.
    mutationFn: (variables: PatchChatSummariesV2Variables) =>
      patchChatSummariesV2({ chatId: list.chatId, ...variables }),
    successText: "메모리를 수정했어요",
    // Replaces the matching memory where it stands, so order and counts stay the same. `updatedAt`
    // comes from the device's clock until the list is fetched again.
    edit:
      ({ summaryId, ...texts }) =>
      (page) => ({
        ...page,
        summaries: page.summaries.map((each) =>
          each._id === summaryId ? { ...each, ...texts, updatedAt: new Date().toISOString() } : each,
        ),
      }),
    event: () => ["process_chat_history_summary_edit_done"],
  });

/**
 * `isUserCreated` isn't sent. It tells the cache edit whether the user's own count drops too.
 */
type DeleteChatSummariesV2Variables = { summaryId: string; isUserCreated: boolean };

export const useDeleteChatSummariesV2 = (list: MemoryList) =>
  useChatSummaryMutation(list, {
    mutationFn: ({ summaryId }: DeleteChatSummariesV2Variables) =>
      deleteChatSummariesV2({ chatId: list.chatId, summaryId }),
    successText: "메모리를 삭제했어요",
    // The total drops by 1 in any case, the user's count only for a memory of their own.
    edit: ({ summaryId, isUserCreated }) => removeFromPage([summaryId], isUserCreated ? 1 : 0),
    event: () => ["process_chat_history_summary_delete_done", { memory_count: 1 }],
  });

/**
 * The caller counts the user-created ones among the ids; a wrong number would distort the cached
 * count and so the limit on adding.
 */
type DeleteMultipleChatSummariesV2Variables = { summaryIds: string[]; userCreatedDeleteCount: number };

export const useDeleteMultipleChatSummariesV2 = (list: MemoryList) =>
  useChatSummaryMutation(list, {
    mutationFn: ({ summaryIds }: DeleteMultipleChatSummariesV2Variables) =>
      deleteMultipleChatSummariesV2({ chatId: list.chatId, summaryIds }),
    successText: "메모리를 삭제했어요",
    // For three ids of which two are user-created, the total drops by 3 and the user's count by 2.
    edit: ({ summaryIds, userCreatedDeleteCount }) => removeFromPage(summaryIds, userCreatedDeleteCount),
    event: ({ summaryIds }) => [
      "process_chat_history_summary_delete_done",
      { memory_count: summaryIds.length },
    ],
  });
