/*
 * Adds a memory, next to another one or with no position given, and puts the server's answer into
 * the shown list's pages.
 */
import type { ChatSummaryPosition } from "@/features/storyRooms/records";
import { postChatSummariesV2 } from "./api/postChatSummariesV2";
import { insertIntoPages } from "./insertIntoPages";
import { type ShownList, useChatSummaryMutation } from "./useChatSummaryMutation";

type Variables = Pick<ShownList, "orderBy"> & {
  title: string;
  summary: string;
  position?: ChatSummaryPosition;
};

const ADD_TYPES = { above: "위로 추가", below: "아래에 추가" };

/**
 * The text is also logged as add_type, so rewording it changes the analytics values.
 */
export const getAddType = (position?: ChatSummaryPosition) =>
  position ? ADD_TYPES[position.placement] : "직접 추가";

export const usePostChatSummariesV2 = (list: ShownList) =>
  useChatSummaryMutation(list, {
    mutationFn: (variables: Variables) => postChatSummariesV2({ chatId: list.chatId, ...variables }),
    doneText: "메모리를 추가했어요",
    // The place of the new memory depends on what is loaded, so the edit is built from all cached
    // pages.
    edit: (place, added, pages) => insertIntoPages(pages, added, place),
    event: ({ position }) => ["process_chat_history_summary_add_done", { add_type: getAddType(position) }],
  });
