import type { CommentWriter } from "@/features/comments/records";

/** What a creator tells their followers. */
export type FeedPost = {
  _id: string;
  /** Markdown. */
  content: string;
  writer: CommentWriter;
  likeCount: number;
  isLiked: boolean;
  commentCount: number;
  /** The viewer wrote it. */
  isOwner: boolean;
  isChanged: boolean;
  /** Out of sight after reports. */
  isBlind: boolean;
  updatedAt: string;
};

export type FeedPage = {
  feeds?: FeedPost[];
  /** Of the whole list. */
  totalCount?: number;
  nextCursor?: string | null;
};
