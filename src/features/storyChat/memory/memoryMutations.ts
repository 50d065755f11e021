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

type Place = { orderBy: "newest" | "oldest"; position?: ChatSummaryPosition };

/** Shows a new memory where the server has put it, as far as that part of the list is loaded. */
export function insertIntoPages(
  pages: ChatSummaryV2Page[],
  added: ChatSummaryV2,
  { orderBy, position }: Place,
) {
  const find = ({ summaries }: ChatSummaryV2Page) =>
    summaries.findIndex(({ _id }) => _id === position?.referenceSummaryId);
  // The list may have been read again since the server has added it.
  const isThere = pages.some(({ summaries }) => summaries.some(({ _id }) => _id === added._id));
  const findPage = () => {
    if (isThere) return -1;
    if (position) return pages.findIndex((page) => find(page) >= 0);
    return orderBy === "newest" ? 0 : pages.length - 1;
  };
  const findPlace = (page: ChatSummaryV2Page) => {
    if (position) return find(page) + (position.placement === "below" ? 1 : 0);
    return orderBy === "newest" ? 0 : page.summaries.length;
  };
  const target = findPage();

  return (page: ChatSummaryV2Page, index: number): ChatSummaryV2Page => {
    if (target < 0) return page;
    const place = findPlace(page);
    return {
      ...page,
      ...(index === target && {
        summaries: [...page.summaries.slice(0, place), added, ...page.summaries.slice(place)],
      }),
      ...(index === 0 && {
        totalCount: page.totalCount + 1,
        userCreatedCount: page.userCreatedCount + 1,
      }),
    };
  };
}

/** A page without some memories. The first one also keeps the counts of the whole list. */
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

/** The long-term list that the reader sees. */
type ShownList = Pick<ChatSummaryListForm, "filter" | "orderBy"> & {
  chatId: string;
  characterId: string;
};

type EditPage = (page: ChatSummaryV2Page, index: number) => ChatSummaryV2Page;

type Change<Variables, Answer> = {
  mutationFn: (variables: Variables) => Promise<Answer>;
  doneText: string;
  /** Puts the change into the shown list's pages. */
  edit: (variables: Variables, answer: Answer, pages: ChatSummaryV2Page[]) => EditPage;
  event: (variables: Variables) => [name: string, properties?: object];
};

/** One change of the memories: it is told, shown at once and counted before its promise resolves. */
function useChatSummaryMutation<Variables, Answer>(
  { chatId, characterId, filter, orderBy }: ShownList,
  { mutationFn, doneText, edit, event }: Change<Variables, Answer>,
) {
  const queryClient = useQueryClient();
  const { mutatePage } = useInfiniteQueryClientMutation();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const shown = chatInfiniteQuery.getChatSummariesV2({ chatId, filter, orderBy, type: "longTerm" });

  return useMutation({
    mutationFn,
    onSuccess(answer, variables) {
      toast({ title: doneText });
      const pages = queryClient.getQueryData(shown.queryKey)?.pages ?? [];
      mutatePage<ChatSummaryV2Page>(shown, edit(variables, answer, pages));
      // The same memories in another order or choice would come up as they were before.
      queryClient.removeQueries({
        queryKey: chatInfiniteQuery.getChatSummariesV2._def,
        predicate: ({ queryKey, queryHash }) =>
          (queryKey[1] as { chatId?: string }).chatId === chatId && queryHash !== hashKey(shown.queryKey),
      });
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
      // Another window may have deleted it, or only the answer was lost.
      void queryClient.invalidateQueries({ queryKey: shown.queryKey });
    },
  });
}

type PostChatSummariesV2Variables = Pick<ShownList, "orderBy"> & {
  title: string;
  summary: string;
  position?: ChatSummaryPosition;
};

const ADD_TYPES = { above: "위로 추가", below: "아래에 추가" };

export const getAddType = (position?: ChatSummaryPosition) =>
  position ? ADD_TYPES[position.placement] : "직접 추가";

export const usePostChatSummariesV2 = (list: ShownList) =>
  useChatSummaryMutation(list, {
    mutationFn: (variables: PostChatSummariesV2Variables) =>
      postChatSummariesV2({ chatId: list.chatId, ...variables }),
    doneText: "메모리를 추가했어요",
    edit: (place, added, pages) => insertIntoPages(pages, added, place),
    event: ({ position }) => ["process_chat_history_summary_add_done", { add_type: getAddType(position) }],
  });

type PatchChatSummariesV2Variables = { summaryId: string; title: string; summary: string };

export const usePatchChatSummariesV2 = (list: ShownList) =>
  useChatSummaryMutation(list, {
    mutationFn: (variables: PatchChatSummariesV2Variables) =>
      patchChatSummariesV2({ chatId: list.chatId, ...variables }),
    doneText: "메모리를 수정했어요",
    edit:
      ({ summaryId, ...words }) =>
      (page) => ({
        ...page,
        summaries: page.summaries.map((each) =>
          each._id === summaryId ? { ...each, ...words, updatedAt: new Date().toISOString() } : each,
        ),
      }),
    event: () => ["process_chat_history_summary_edit_done"],
  });

type DeleteChatSummariesV2Variables = { summaryId: string; isUserCreated: boolean };

export const useDeleteChatSummariesV2 = (list: ShownList) =>
  useChatSummaryMutation(list, {
    mutationFn: ({ summaryId }: DeleteChatSummariesV2Variables) =>
      deleteChatSummariesV2({ chatId: list.chatId, summaryId }),
    doneText: "메모리를 삭제했어요",
    edit: ({ summaryId, isUserCreated }) => removeFromPage([summaryId], isUserCreated ? 1 : 0),
    event: () => ["process_chat_history_summary_delete_done", { memory_count: 1 }],
  });

type DeleteMultipleChatSummariesV2Variables = { summaryIds: string[]; userCreatedDeleteCount: number };

export const useDeleteMultipleChatSummariesV2 = (list: ShownList) =>
  useChatSummaryMutation(list, {
    mutationFn: ({ summaryIds }: DeleteMultipleChatSummariesV2Variables) =>
      deleteMultipleChatSummariesV2({ chatId: list.chatId, summaryIds }),
    doneText: "메모리를 삭제했어요",
    edit: ({ summaryIds, userCreatedDeleteCount }) => removeFromPage(summaryIds, userCreatedDeleteCount),
    event: ({ summaryIds }) => [
      "process_chat_history_summary_delete_done",
      { memory_count: summaryIds.length },
    ],
  });
