import { hashKey, type InfiniteData, type QueryClient } from "@tanstack/react-query";
import type { CommentDTO, CommentListPage } from "./records";
import type { CommentThread } from "./threads/records";
import { updateCommentInList } from "./updateCommentInList";

type List = InfiniteData<CommentListPage>;
type Patch = (comment: CommentDTO) => CommentDTO;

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
    /** In the record of what the thread hangs on. */
    count: (change: number) =>
      queryClient.setQueryData<{ commentCount: number }>(
        thread.recordKey,
        (record) => record && { ...record, commentCount: Math.max(0, record.commentCount + change) },
      ),
    /** Asks for everything anew, but for a comment that is gone. */
    reload(goneId?: string) {
      const gone = goneId && hashKey(thread.getComment(goneId).queryKey);
      for (const queryKey of [lists, comments, pinnedKey, thread.recordKey])
        void queryClient.invalidateQueries({ queryKey, predicate: ({ queryHash }) => queryHash !== gone });
    },
    getPinned: () => queryClient.getQueryData<CommentDTO | null>(pinnedKey),
  };
}
