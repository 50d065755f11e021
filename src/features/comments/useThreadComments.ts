/*
 * Feeds comment views from the queries that getCommentThread builds: one hook merges the pinned
 * comment into the paged list, the other joins a single comment with its replies. Each hook runs a
 * single query beside a paged one and offers a way to reload both.
 */
import { useQuery, useQueryClient } from "@tanstack/react-query";
import { usePagedList } from "@/services/query/usePagedList";
import type { CommentDTO } from "./records";
import { type CommentTarget, getCommentThread } from "./threads";

const getComments = ({ comments }: { comments: CommentDTO[] }) => comments;

/** A thread's comments, with the pinned one always first. */
export function useThreadComments({ sort, ...target }: CommentTarget & { sort: string }) {
  const queryClient = useQueryClient();
  const thread = getCommentThread(target);
  const pinnedQuery = thread.getPinned();
  const listQuery = thread.getList({ sort });
  const { data: pinned, isError: hasNoPinned, refetch: refetchPinned } = useQuery(pinnedQuery);
  const { items, ...list } = usePagedList(listQuery, getComments);
  // The pinned comment can also occur in the list, so its copy there is filtered out: with b
  // pinned, a, b, c becomes b, a, c.
  return {
    ...list,
    comments: pinned ? [pinned, ...items.filter(({ _id }) => _id !== pinned._id)] : items,
    // Leaves the pinned query alone unless it failed; the list is retried in either case.
    retry() {
      if (hasNoPinned) void refetchPinned();
      list.retry();
    },
    // Also reloads the query under recordKey, whose data this hook does not use itself.
    refresh: () =>
      Promise.all(
        [listQuery.queryKey, pinnedQuery.queryKey, thread.recordKey].map((queryKey) =>
          queryClient.refetchQueries({ queryKey, exact: true }),
        ),
      ),
  };
}

const commentRepliesGetComments = ({ comments }: { comments: CommentDTO[] }) => comments;

/** A comment with its replies, oldest first. */
export function useCommentReplies({ parentId, ...target }: CommentTarget & { parentId: string }) {
  const queryClient = useQueryClient();
  const thread = getCommentThread(target);
  const parentQuery = thread.getComment(parentId);
  const listQuery = thread.getList({ sort: "createdAt.asc", parentId });
  const parent = useQuery(parentQuery);
  const { items, failure, retry, ...list } = usePagedList(listQuery, commentRepliesGetComments);
  const refetch = () =>
    Promise.all(
      [parentQuery.queryKey, listQuery.queryKey].map((queryKey) =>
        queryClient.refetchQueries({ queryKey, exact: true }),
      ),
    );
  // Data from an earlier load outlives a failed refetch, so only a parent without any data turns
  // the failure into "all".
  const isMissing = parent.isError && !parent.data;
  return {
    ...list,
    parentComment: parent.data ?? null,
    replies: items,
    isLoading: parent.isLoading || list.isLoading,
    failure: isMissing ? ("all" as const) : failure,
    retry: isMissing ? () => void refetch() : retry,
    refetch,
  };
}
