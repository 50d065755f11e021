/*
 * Loads one comment and its replies as two separate queries, then merges their states into a
 * single result. A parent that could not be loaded outranks the state of the list, and retry then
 * reloads both.
 */
import { useQuery, useQueryClient } from "@tanstack/react-query";
import { usePagedList } from "@/services/query/usePagedList";
import type { CommentDTO } from "./records";
import { type CommentTarget, getCommentThread } from "./threads/getCommentThread";

const getComments = ({ comments }: { comments: CommentDTO[] }) => comments;

/** A comment with what was answered to it, oldest first. */
export function useCommentReplies({ parentId, ...target }: CommentTarget & { parentId: string }) {
  const queryClient = useQueryClient();
  const thread = getCommentThread(target);
  const parentQuery = thread.getComment(parentId);
  const listQuery = thread.getList({ sort: "createdAt.asc", parentId });
  const parent = useQuery(parentQuery);
  const { items, failure, retry, ...list } = usePagedList(listQuery, getComments);
  // Exact matching keeps the refetch to these two keys; without it, queries whose keys merely
  // begin the same would reload too.
  const refetch = () =>
    Promise.all(
      [parentQuery.queryKey, listQuery.queryKey].map((queryKey) =>
        queryClient.refetchQueries({ queryKey, exact: true }),
      ),
    );
  // A failed refetch that still has earlier data does not count as missing.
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
