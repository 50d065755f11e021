/*
 * Holds the HTTP calls for feed posts, their likes, comments and reports. Ids go into the path
 * through `apiPath`, while paging and sorting travel as query parameters and texts in the body.
 */
import type { CommentDTO, CommentListPage } from "@/features/comments/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/pagedQueries";
import type { FeedPage, FeedPost } from "./records";

export const deleteFeed = (feedId: string) => ApiInstance.Tavio.delete<void>(apiPath`/feeds/${feedId}`);

/**
 * Takes back what `postFeedLike` sets: the same path with another HTTP method.
 */
export const deleteFeedLike = (feedId: string) =>
  ApiInstance.Tavio.delete<void>(apiPath`/feeds/${feedId}/like`);

export const getFeed = (feedId: string) => ApiInstance.Tavio.get<FeedPost>(apiPath`/feeds/${feedId}`);

export const getFeedComment = (feedId: string, commentId: string) =>
  ApiInstance.Tavio.get<CommentDTO>(apiPath`/feeds/${feedId}/comments/${commentId}`);

/** Null when no comment is pinned. */
export const getFeedCommentPinned = (feedId: string) =>
  ApiInstance.Tavio.get<CommentDTO | null>(apiPath`/feeds/${feedId}/comments/pinned`);

type Params = CursorParams & {
  feedId: string;
  /** A field and a direction. */
  sort: string;
  /** Only the replies of this comment. */
  parentId?: string;
};

/**
 * Splits off `feedId` for the path; the cursor fields, `sort` and `parentId` remain as query
 * parameters.
 */
export const getFeedComments = ({ feedId, ...params }: Params) =>
  ApiInstance.Tavio.get<CommentListPage>(apiPath`/feeds/${feedId}/comments`, { params });

export type FeedsParams = { userId: string; sort: string };

/**
 * Here the user's id is a query parameter, so the path is fixed and needs no `apiPath`.
 */
export const getFeeds = (params: FeedsParams & CursorParams) =>
  ApiInstance.Tavio.get<FeedPage>("/feeds", { params });

/**
 * Answers with the new post's id alone, so showing the full post takes a `getFeed` call.
 */
export const postFeed = (content: string) =>
  ApiInstance.Tavio.post<{ feedId: string }>("/feeds", { content });

export const postFeedLike = (feedId: string) => ApiInstance.Tavio.post<void>(apiPath`/feeds/${feedId}/like`);

export type FeedReport = {
  reportType: string;
  reportReason?: string;
};

/**
 * The report is nested under `reportData` in the body, not sent as the body itself.
 */
export const postFeedReport = (feedId: string, reportData: FeedReport) =>
  ApiInstance.Tavio.post<void>(apiPath`/feeds/${feedId}/report`, { reportData });

export const putFeed = (feedId: string, content: string) =>
  ApiInstance.Tavio.put<void>(apiPath`/feeds/${feedId}`, { content });
