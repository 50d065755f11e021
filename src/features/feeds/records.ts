import type { CommentWriter } from "@/features/comments/records";

/** A creator's post. */
export type FeedPost = {
  _id: string;
  /** Markdown. */
  content: string;
  writer: CommentWriter;
  likeCount: number;
  isLiked: boolean;
  commentCount: number;
  /** The signed-in user wrote the post. */
  isOwner: boolean;
  isChanged: boolean;
  /** Hidden after reports. */
  isBlind: boolean;
  updatedAt: string;
};

export type FeedPage = {
  feeds?: FeedPost[];
  /** Of the whole list. */
  totalCount?: number;
  nextCursor?: string | null;
};
