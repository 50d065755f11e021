import { hashKey, type InfiniteData, type QueryClient, type QueryKey } from "@tanstack/react-query";
import type { CommentDTO, CommentListPage } from "./records";
import type { CommentThread } from "./threads";

type UpdateCommentInListList = InfiniteData<CommentListPage>;

/** A cached list with one comment changed: the first with that id. */
function updateCommentInList<Data extends UpdateCommentInListList | undefined>(
  data: Data,
  commentId: string,
  patch: (comment: CommentDTO) => CommentDTO,
): Data {
  if (!data) return data;
  let isDone = false;
  const change = (comment: CommentDTO) => {
    if (isDone || comment._id !== commentId) return comment;
    isDone = true;
    return patch(comment);
  };
  return { ...data, pages: data.pages.map((page) => ({ ...page, comments: page.comments.map(change) })) };
}

type List = InfiniteData<CommentListPage>;
type Patch = (comment: CommentDTO) => CommentDTO;

/** Adds it where its writer sees it: a reply after the others, a comment before them. */
function addToList(list: List, comment: CommentDTO): List {
  if (list.pages.some(({ comments }) => comments.some(({ _id }) => _id === comment._id))) return list;
  const place = comment.parentId ? list.pages.length - 1 : 0;
  const add = (comments: CommentDTO[]) =>
    comment.parentId ? [...comments, comment] : [comment, ...comments];
  return {
    ...list,
    pages: list.pages.map((page, index) =>
      index === place ? { ...page, comments: add(page.comments) } : page,
    ),
  };
}

/** Changes what the cache holds of a thread: lists of every order, replies, single comments, the pinned one. */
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
    /** Its place may lie on a page that isn't loaded yet. */
    add(comment: CommentDTO) {
      const isForIt = ({ queryKey }: { queryKey: QueryKey }) =>
        ((queryKey.at(-1) as { parentId?: string }).parentId ?? "") === (comment.parentId ?? "");
      queryClient.setQueriesData<List>(
        { queryKey: lists, type: "active", predicate: isForIt },
        (list) => list && addToList(list, comment),
      );
    },
    /** In the record of what the thread hangs on. */
    count: (change: number) =>
      queryClient.setQueryData<{ commentCount: number }>(
        thread.recordKey,
        (record) => record && { ...record, commentCount: Math.max(0, record.commentCount + change) },
      ),
    /** Asks for everything anew, but for a comment that is gone. */
    async reload(goneId?: string) {
      const gone = goneId && hashKey(thread.getComment(goneId).queryKey);
      await Promise.all(
        [lists, comments, pinnedKey, thread.recordKey, ...(thread.copies ?? [])].map((queryKey) =>
          queryClient.invalidateQueries({ queryKey, predicate: ({ queryHash }) => queryHash !== gone }),
        ),
      );
    },
    getPinned: () => queryClient.getQueryData<CommentDTO | null>(pinnedKey),
  };
}
