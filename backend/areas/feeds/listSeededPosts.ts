/*
 * Turns the seed list into posts with stable ids and an age in milliseconds.
 */
import { feedPosts } from "../../seed/community/feed";

const HOUR_MS = 60 * 60 * 1000;

/** Seeded posts with ids, numbered by author. */
export const listSeededPosts = () =>
  feedPosts.map((post, index) => {
    // Counts this post and the author's later ones, so three posts get 3, 2, 1.
    const earlier = feedPosts.slice(index).filter(({ author }) => author === post.author).length;
    return { ...post, _id: `post-${post.author}-${earlier}`, ageMs: (post.daysAgo * 24 + 3) * HOUR_MS };
  });
