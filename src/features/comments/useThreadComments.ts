import { useQuery, useQueryClient } from "@tanstack/react-query";
import { usePagedList } from "@/services/query/usePagedList";
import type { CommentDTO } from "./records";
import { type CommentTarget, getCommentThread } from "./threads/getCommentThread";

const getComments = ({ comments }: { comments: CommentDTO[] }) => comments;

/** A thread's comments in one order, the pinned one first whatever the order. */
export function useThreadComments({ sort, ...target }: CommentTarget & { sort: string }) {
  const queryClient = useQueryClient();
  const thread = getCommentThread(target);
  const pinnedQuery = thread.getPinned();
  const listQuery = thread.getList({ sort });
  const { data: pinned, isError: hasNoPinned, refetch: refetchPinned } = useQuery(pinnedQuery);
  const { items, ...list } = usePagedList(listQuery, getComments);
  return {
    ...list,
    comments: pinned ? [pinned, ...items.filter(({ _id }) => _id !== pinned._id)] : items,
    retry() {
      if (hasNoPinned) void refetchPinned();
      list.retry();
    },
    refresh: () =>
      Promise.all(
        [listQuery.queryKey, pinnedQuery.queryKey, thread.recordKey].map((queryKey) =>
          queryClient.refetchQueries({ queryKey, exact: true }),
        ),
      ),
  };
}
