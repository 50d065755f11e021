/*
 * Keeps the cached copies of a thread's comments in step after a change. One comment can be cached
 * on its own, as the pinned comment and in several lists, so `patch` and `remove` go through those
 * places. Callers change the cache first for a quick result, then call `reload` for the server's
 * version.
 */
import { hashKey, type InfiniteData, type QueryClient, type QueryKey } from "@tanstack/react-query";
import type { CommentDTO, CommentListPage } from "./records";
import type { CommentThread } from "./threads";

type List = InfiniteData<CommentListPage>;
/**
 * Must return a new object and leave its argument alone, since it runs once for each cached copy.
 */
type Patch = (comment: CommentDTO) => CommentDTO;

/** Changes the first comment with the id. */
function updateCommentInList<Data extends List | undefined>(
  data: Data,
  commentId: string,
  patch: Patch,
): Data {
  // An undefined result makes React Query leave the entry as it is, so a list that isn't loaded
  // stays that way.
  if (!data) return data;
  // Shared by all pages, so a comment that appears on two pages is changed on the first one only.
  let isDone = false;
  const change = (comment: CommentDTO) => {
    if (isDone || comment._id !== commentId) return comment;
    isDone = true;
    return patch(comment);
  };
  return { ...data, pages: data.pages.map((page) => ({ ...page, comments: page.comments.map(change) })) };
}

/** Adds a reply at the end and a comment at the beginning. */
function addToList(list: List, comment: CommentDTO): List {
  // A refetch may already have brought the comment, and adding it again would show it twice.
  if (list.pages.some(({ comments }) => comments.some(({ _id }) => _id === comment._id))) return list;
  // With three pages, a reply goes to the end of page index 2 and a comment to the start of page
  // index 0.
  const pageIndex = comment.parentId ? list.pages.length - 1 : 0;
  const add = (comments: CommentDTO[]) =>
    comment.parentId ? [...comments, comment] : [comment, ...comments];
  return {
    ...list,
    pages: list.pages.map((page, index) =>
      index === pageIndex ? { ...page, comments: add(page.comments) } : page,
    ),
  };
}

/** Updates a thread in the query cache: its lists, replies, single comments and the pinned comment. */
export function createCommentCache(queryClient: QueryClient, thread: CommentThread) {
  const { lists, comments } = thread.keys;
  const pinnedKey = thread.getPinned().queryKey;

  return {
    patch(commentId: string, patch: Patch) {
      queryClient.setQueryData<CommentDTO>(
        thread.getComment(commentId).queryKey,
        (comment) => comment && patch(comment),
      );
      queryClient.setQueryData<CommentDTO | null>(pinnedKey, (pinned) =>
        pinned?._id === commentId ? patch(pinned) : pinned,
      );
      queryClient.setQueriesData<List>({ queryKey: lists }, (list) =>
        updateCommentInList(list, commentId, patch),
      );
    },
    remove(commentId: string) {
      const isOther = ({ _id }: CommentDTO) => _id !== commentId;
      // Null means that nothing is pinned. Undefined would be ignored and leave the deleted
      // comment in place.
      queryClient.setQueryData<CommentDTO | null>(pinnedKey, (pinned) =>
        pinned && isOther(pinned) ? pinned : null,
      );
      queryClient.setQueriesData<List>(
        { queryKey: lists },
        (list) =>
          list && {
            ...list,
            pages: list.pages.map((page) => ({ ...page, comments: page.comments.filter(isOther) })),
          },
      );
    },
    add(comment: CommentDTO) {
      // The last part of a list's key holds its `parentId`, so a reply lands only among the
      // replies to the same comment.
      const hasSameParent = ({ queryKey }: { queryKey: QueryKey }) =>
        ((queryKey.at(-1) as { parentId?: string }).parentId ?? "") === (comment.parentId ?? "");
      // Only lists in use get the comment.
      queryClient.setQueriesData<List>(
        { queryKey: lists, type: "active", predicate: hasSameParent },
        (list) => list && addToList(list, comment),
      );
    },
    /** Changes the number of comments of the commented record. */
    count: (change: number) =>
      queryClient.setQueryData<{ commentCount: number }>(
        thread.recordKey,
        (record) => record && { ...record, commentCount: Math.max(0, record.commentCount + change) },
      ),
    /** Refetches the whole thread, except for a deleted comment. */
    async reload(deletedId?: string) {
      // A deleted comment can no longer be fetched, so its own query is left out. Without an id
      // nothing is left out.
      const deletedHash = deletedId && hashKey(thread.getComment(deletedId).queryKey);
      // Failed refetches don't reject here, so steps chained after `reload` still run.
      await Promise.all(
        [lists, comments, pinnedKey, thread.recordKey, ...(thread.otherLists ?? [])].map((queryKey) =>
          queryClient.invalidateQueries({
            queryKey,
            predicate: ({ queryHash }) => queryHash !== deletedHash,
          }),
        ),
      );
    },
    getPinned: () => queryClient.getQueryData<CommentDTO | null>(pinnedKey),
  };
}
