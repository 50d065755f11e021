import type { InfiniteData, QueryKey, UseInfiniteQueryOptions } from "@tanstack/react-query";
import type {
  CommentAnalyticsBaseProps,
  CommentDTO,
  CommentListPage,
  CommentTargetType,
} from "@/features/comments/records";

type Query<Answer> = { queryKey: QueryKey; queryFn: () => Promise<Answer> };
type PageParam = { cursor: string | null } | undefined;
type ListQuery = UseInfiniteQueryOptions<
  CommentListPage,
  Error,
  InfiniteData<CommentListPage, PageParam>,
  // biome-ignore lint/suspicious/noExplicitAny: each kind of thread has keys of its own shape
  any,
  PageParam
>;

/** What a thread hangs on, as far as its comments need to know it. */
export type ThreadSubject = {
  makerUid: string;
  /** What goes with every event, but for the screen's name. */
  analytics: CommentAnalyticsBaseProps;
};

/** One thread: where its answers lie in the cache, and how they are asked for. */
export type CommentThread = {
  type: CommentTargetType;
  id: string;
  /** The record that counts the comments. */
  recordKey: QueryKey;
  /** What the keys of lists begin with that show its number of comments, too. */
  copies?: QueryKey[];
  /** That record, asked for when nobody has it. */
  getSubject: (fetch: <Answer>(query: Query<Answer>) => Promise<Answer>) => Promise<ThreadSubject>;
  getComment: (commentId: string) => Query<CommentDTO>;
  getPinned: () => Query<CommentDTO | null>;
  getList: (params: { sort: string; parentId?: string }) => ListQuery;
  /** What the keys of all its single comments and of all its lists begin with. */
  keys: { comments: QueryKey; lists: QueryKey };
};
