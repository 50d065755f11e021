/*
 * Keeps creators' posts in memory, starting from the seeded ones, and finds them by id or by
 * writer.
 */
import { listSeededPosts } from "./listSeededPosts";

export type StoredPost = {
  _id: string;
  /** The writer's id. */
  by: string;
  content: string;
  createdAt: string;
  updatedAt: string;
  /** Likes of users outside the seed. */
  otherLikes: number;
  /**
   * As a set, it holds a user once, however often they like the post.
   */
  likedBy: Set<string>;
  isChanged: boolean;
  isBlind: boolean;
};

/** Posts of creators. */
export function createFeedPosts() {
  const posts = new Map(
    listSeededPosts().map(({ _id, author, text, likes, ageMs, isEdited, isHidden }): [string, StoredPost] => {
      // Ages are turned into dates when the store is created, so seeded posts keep their distance
      // from that moment.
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
    // Posts come in the order they were added, seeded ones first, not sorted by date.
    of: (zorliUid: string) => [...posts.values()].filter(({ by }) => by === zorliUid),
    add: (post: StoredPost) => void posts.set(post._id, post),
    remove: (id: string) => void posts.delete(id),
  };
}
