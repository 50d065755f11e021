/*
 * Turns the seeded feed into stored posts and guards access to them. listSeededPosts gives each
 * seed an id and an age, createFeedPosts builds the in-memory store from these, and findPost reads
 * that store through the world for a given viewer.
 */
import { notFound, refuse } from "../../core/HttpError";
import { feedPosts } from "../../seed/community/feed";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { isAuthorBlocked } from "../blocks/blocks";

const HOUR_MS = 60 * 60 * 1000;

/** Seeded posts with ids, numbered by author. */
export const listSeededPosts = () =>
  feedPosts.map((post, index) => {
    // Counts the author's posts from this one to the end of the list. Of three posts the first
    // gets 3 and the last gets 1, so a seed added at the front leaves the other ids as they are.
    const earlier = feedPosts.slice(index).filter(({ author }) => author === post.author).length;
    // A post from 2 days ago is 2 * 24 + 3 = 51 hours old; one from today is 3 hours old.
    return { ...post, _id: `post-${post.author}-${earlier}`, ageMs: (post.daysAgo * 24 + 3) * HOUR_MS };
  });

export type StoredPost = {
  _id: string;
  /** The writer's id. */
  by: string;
  content: string;
  createdAt: string;
  updatedAt: string;
  /** Likes of users outside the seed. */
  otherLikes: number;
  likedBy: Set<string>;
  isChanged: boolean;
  isBlind: boolean;
};

/** Posts of creators. */
export function createFeedPosts() {
  const posts = new Map(
    listSeededPosts().map(({ _id, author, text, likes, ageMs, isEdited, isHidden }): [string, StoredPost] => {
      const date = new Date(Date.now() - ageMs).toISOString();
      return [
        _id,
        {
          _id,
          by: author,
          content: text,
          createdAt: date,
          updatedAt: date,
          otherLikes: likes,
          likedBy: new Set(),
          isChanged: isEdited === true,
          isBlind: isHidden === true,
        },
      ];
    }),
  );
  return {
    get: (id: string) => posts.get(id),
    of: (zorliUid: string) => [...posts.values()].filter(({ by }) => by === zorliUid),
    add: (post: StoredPost) => void posts.set(post._id, post),
    remove: (id: string) => void posts.delete(id),
  };
}

/** Finds a post, unless the viewer has blocked its author. */
export function findPost(world: World, id: string, viewer: Account | undefined) {
  const post = world.part(createFeedPosts).get(id);
  if (!post) throw notFound("post");
  // A missing post has been answered with "not found" before this, so the refusal concerns
  // existing posts only.
  if (isAuthorBlocked(world, viewer, post.by))
    throw refuse("내가 차단한 제작자의 피드예요. 차단 관리에서 해제할 수 있어요", 403);
  return post;
}
