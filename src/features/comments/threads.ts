/*
 * Turns a comment target into the React Query keys and fetchers of its thread. The target's type
 * picks one of three builders, and each returns the same shape, so callers need not know what kind
 * of record is commented on. Building a thread loads nothing: it hands out query descriptions, and
 * the caller decides when and how they run. The keys come from the key factories of the content
 * and feed features, so a thread shares its cache entries with other code that uses those
 * factories.
 */
import type { InfiniteData, QueryKey, UseInfiniteQueryOptions } from "@tanstack/react-query";
import {
  getCharacter,
  getCharacterComment,
  getPinnedCharacterComment,
  getPinnedStoryComments,
  getStory,
  getStoryComment,
} from "@/features/content/api";
import { characterInfiniteQueries, characterQueryKeys } from "@/features/content/characterQueries";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { storyInfiniteQueries, storyQueryKeys } from "@/features/content/storyQueries";
import { getFeed, getFeedComment, getFeedCommentPinned } from "@/features/feeds/api";
import { feedInfiniteQueries, feedQueries } from "@/features/feeds/queries";
import type { CommentAnalyticsBaseProps, CommentDTO, CommentListPage, CommentTargetType } from "./records";

/**
 * Key and fetcher go together, so a caller can run the query or address its cache entry by the key
 * alone.
 */
type Query<Answer> = { queryKey: QueryKey; queryFn: () => Promise<Answer> };
type PageParam = { cursor: string | null } | undefined;
type ListQuery = UseInfiniteQueryOptions<
  CommentListPage,
  Error,
  InfiniteData<CommentListPage, PageParam>,
  // biome-ignore lint/suspicious/noExplicitAny: query keys differ between the types of threads
  any,
  PageParam
>;

/** The commented story, character or post. */
type CommentedRecord = {
  /**
   * The `zorliUid` as it came, without the empty-string fallback that characters and stories apply
   * to `donation_user_id`.
   */
  authorUid: string;
  /** Properties of every event, without the screen's name. */
  analytics: CommentAnalyticsBaseProps;
};

/** The queries of one comment thread. */
export type CommentThread = {
  type: CommentTargetType;
  id: string;
  /** The commented record, which has the number of comments. */
  recordKey: QueryKey;
  /** Key prefixes of other lists that show the number of comments. */
  otherLists?: QueryKey[];
  /**
   * The caller supplies `fetch` and so chooses how the cache is used. Each builder passes it one
   * query, under `recordKey`, and reshapes the answer; a rejected fetch rejects this promise, too.
   */
  getRecord: (fetch: <Answer>(query: Query<Answer>) => Promise<Answer>) => Promise<CommentedRecord>;
  getComment: (commentId: string) => Query<CommentDTO>;
  /**
   * No pinned comment is null, since React Query doesn't accept undefined as a successful answer.
   */
  getPinned: () => Query<CommentDTO | null>;
  getList: (params: { sort: string; parentId?: string }) => ListQuery;
  /** Key prefixes of the thread's single comments and lists. */
  keys: { comments: QueryKey; lists: QueryKey };
};

/**
 * The prefixes in `keys` rely on React Query's partial matching of objects: `{ characterId }` also
 * matches a key part `{ characterId, commentId }`, whatever the comment.
 */
function getCharacterThread(characterId: string): CommentThread {
  // Used both as the exposed key and in `getRecord`, so invalidating `recordKey` hits the very
  // entry that the record was loaded into.
  const { queryKey: recordKey } = characterQueryKeys.getCharacter(characterId);
  return {
    type: "characters",
    id: characterId,
    recordKey,
    async getRecord(fetch) {
      const character = await fetch({ queryKey: recordKey, queryFn: () => getCharacter(characterId) });
      return {
        authorUid: character.creator.zorliUid,
        analytics: {
          character_genre: character.genre?.name,
          character_id: character._id,
          character_name: character.name,
          character_target: character.target,
          creator_name: character.creator.nickname,
          donation_type: "character",
          donation_user_id: character.creator.zorliUid || "",
          feature_name: "single_character",
          service_detail: "comment",
          type: "single_character",
        },
      };
    },
    getComment: (commentId) => ({
      queryKey: characterQueryKeys.getCharacterComment({ characterId, commentId }).queryKey,
      queryFn: () => getCharacterComment({ characterId, commentId }),
    }),
    getPinned: () => ({
      queryKey: characterQueryKeys.getPinnedComment(characterId).queryKey,
      queryFn: () => getPinnedCharacterComment(characterId),
    }),
    getList: (params) => characterInfiniteQueries.getCharacterComments({ characterId, ...params }),
    keys: {
      comments: [...characterQueryKeys.getCharacterComment._def, { characterId }],
      lists: [...characterInfiniteQueries.getCharacterComments._def, { characterId }],
    },
  };
}

function getStoryThread(storyId: string): CommentThread {
  // The story's key is from `homeQueryKeys`, the comments' keys from `storyQueryKeys`. Refreshing
  // the comments by their prefixes therefore doesn't stand in for refreshing `recordKey`.
  const { queryKey: recordKey } = homeQueryKeys.getStory(storyId);
  return {
    type: "stories",
    id: storyId,
    recordKey,
    // Category names are joined without a space: "a" and "b" give "a,b", and an empty list gives
    // "". The genre and the target may be absent, the list of categories may not.
    async getRecord(fetch) {
      const story = await fetch({ queryKey: recordKey, queryFn: () => getStory(storyId) });
      return {
        authorUid: story.creator.zorliUid,
        analytics: {
          character_category: story.categories.map(({ name }) => name).join(","),
          character_genre: story.genre?.name,
          character_id: story._id,
          character_name: story.name,
          character_target: story.target?.name,
          creator_name: story.creator.nickname,
          donation_type: "character",
          donation_user_id: story.creator.zorliUid || "",
          feature_name: "character",
          service_detail: "comment",
          type: "character",
        },
      };
    },
    getComment: (commentId) => ({
      queryKey: storyQueryKeys.getStoryComment({ storyId, commentId }).queryKey,
      queryFn: () => getStoryComment({ storyId, commentId }),
    }),
    getPinned: () => ({
      queryKey: storyQueryKeys.getPinnedStoryComments(storyId).queryKey,
      queryFn: () => getPinnedStoryComments(storyId),
    }),
    getList: (params) => storyInfiniteQueries.getStoryComments({ storyId, ...params }),
    keys: {
      comments: [...storyQueryKeys.getStoryComment._def, { storyId }],
      lists: [...storyInfiniteQueries.getStoryComments._def, { storyId }],
    },
  };
}

/**
 * Feeds are the one kind with `otherLists`, so a changed number of comments concerns the cached
 * feed lists as well as the feed itself. The comment prefix ends in the bare `feedId`, as
 * `getFeedComment` takes positional arguments, while the list prefix holds an object. A prefix of
 * the wrong shape would match nothing and raise no error.
 */
function getFeedThread(feedId: string): CommentThread {
  const { queryKey: recordKey } = feedQueries.getFeed(feedId);
  return {
    type: "feeds",
    id: feedId,
    recordKey,
    otherLists: [feedInfiniteQueries.getFeeds._def],
    async getRecord(fetch) {
      const { writer } = await fetch({ queryKey: recordKey, queryFn: () => getFeed(feedId) });
      return {
        authorUid: writer.zorliUid,
        analytics: {
          creator_name: writer.nickname,
          donation_type: "user",
          donation_user_id: writer.zorliUid,
          feature_name: "",
          service_detail: "feed",
          type: "feed",
        },
      };
    },
    getComment: (commentId) => ({
      queryKey: feedQueries.getFeedComment(feedId, commentId).queryKey,
      queryFn: () => getFeedComment(feedId, commentId),
    }),
    getPinned: () => ({
      queryKey: feedQueries.getFeedCommentPinned(feedId).queryKey,
      queryFn: () => getFeedCommentPinned(feedId),
    }),
    getList: (params) => feedInfiniteQueries.getFeedComments({ feedId, ...params }),
    keys: {
      comments: [...feedQueries.getFeedComment._def, feedId],
      lists: [...feedInfiniteQueries.getFeedComments._def, { feedId }],
    },
  };
}

export type CommentTarget = { targetType: CommentTargetType; targetId: string };

/**
 * Being a `Record` over the union, this fails to compile when a new target type has no builder.
 */
const THREADS: Record<CommentTargetType, (id: string) => CommentThread> = {
  stories: getStoryThread,
  characters: getCharacterThread,
  feeds: getFeedThread,
};

/**
 * Builds a new object on each call, so compare threads by type and id, not by identity.
 */
export const getCommentThread = ({ targetType, targetId }: CommentTarget) => THREADS[targetType](targetId);
