/*
 * Keeps all comments in memory, one array for each thread, and fills them from the seeds of works
 * and feed posts. Replies lie in the same array as the comments they answer and are tied to them
 * by parentId. Adding and removing put a new array in place of the old one, while the records are
 * shared with callers, who change them directly. The filter at the end gives a viewer's version of
 * a thread.
 */
import type { CommentBlock, CommentEndingCardAttachment } from "@/features/comments/records";
import { type Comment, characterComments, storyComments } from "../../seed/community/comments";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { isAuthorBlocked } from "../blocks/blocks";
import { listSeededPosts } from "../feeds/feedPosts";

export type StoredComment = {
  _id: string;
  /** The commented work or post, such as "stories/winter-duke". */
  thread: string;
  /** The writer's id. */
  by: string;
  content: string;
  createdAt: string;
  updatedAt: string;
  /**
   * Id of the answered comment, which is a top-level one. Top-level comments don't have this
   * field.
   */
  parentId?: string;
  /** Likes of users outside the seed. */
  otherLikes: number;
  /**
   * Holds zorliUids, not user ids. As a set it counts a repeated like once.
   */
  likedBy: Set<string>;
  isChanged: boolean;
  isBlind: boolean;
  /**
   * ISO time of the pin, or null. Readers only test whether it is set.
   */
  pinnedAt: string | null;
  /**
   * Pebbits given along with the comment, or 0.
   */
  gift: number;
  endingCard?: CommentEndingCardAttachment;
};

const HOUR_MS = 60 * 60 * 1000;
/** Age of seeded comments, with growing intervals. */
const getAge = (fromLast: number) => (3 + fromLast * 17 + fromLast ** 2 * 9) * HOUR_MS;

const createRecord = (
  thread: string,
  _id: string,
  { by, text, likes, isEdited, isHidden, isPinned, gift = 0, epilogue }: Comment,
  age: number,
): StoredComment => {
  // Dates are counted back from the start of the program, so seeded comments keep their age
  // however old the seed is.
  const date = new Date(Date.now() - age).toISOString();
  return {
    _id,
    thread,
    by,
    content: text,
    createdAt: date,
    updatedAt: date,
    otherLikes: likes,
    likedBy: new Set(),
    isChanged: isEdited === true,
    isBlind: isHidden === true,
    pinnedAt: isPinned ? date : null,
    gift,
    ...(epilogue && {
      endingCard: {
        epilogueId: epilogue.id,
        endingCardId: `${epilogue.id}-card`,
        isContentHidden: epilogue.isHidden === true,
      },
    }),
  };
};

function seedThread(thread: string, seeds: Comment[], getAgeOf = getAge): StoredComment[] {
  return seeds.flatMap((seed, index) => {
    // The last seed is the youngest. With the default ages, three seeds are 73, 29 and 3 hours
    // old.
    const age = getAgeOf(seeds.length - 1 - index);
    // The first comment of `stories/winter-duke` gets the id `stories-winter-duke-1`, and its
    // first reply `stories-winter-duke-1-1`. The ids depend on the order of the seeds.
    const id = `${thread.replace("/", "-")}-${index + 1}`;
    // The first reply has half the age of its parent and the second a third, so replies are
    // younger than their parent and follow each other in time.
    const replies = (seed.replies ?? []).map((reply, replyIndex) => ({
      ...createRecord(thread, `${id}-${replyIndex + 1}`, reply, age / (replyIndex + 2)),
      parentId: id,
    }));
    return [createRecord(thread, id, seed, age), ...replies];
  });
}

/** All comments, and users who are blocked from writing. */
export function createComments() {
  // These keys become the first part of the thread names and must match the names that
  // createThreadFinder builds, or the seeded comments would not be found.
  const kinds = { stories: storyComments, characters: characterComments };
  const threads = new Map(
    Object.entries(kinds).flatMap(([kind, works]) =>
      Object.entries(works).map(([id, seeds]): [string, StoredComment[]] => [
        `${kind}/${id}`,
        seedThread(`${kind}/${id}`, seeds),
      ]),
    ),
  );
  // For a post of 9 hours with two comments, the ages are 6 and 3 hours.
  for (const { _id, comments: seeds = [], ageMs } of listSeededPosts()) {
    // Comments are younger than their post.
    const getAgeOf = (fromLast: number) => (ageMs * (fromLast + 1)) / (seeds.length + 1);
    threads.set(`feeds/${_id}`, seedThread(`feeds/${_id}`, seeds, getAgeOf));
  }
  /** Oldest first. */
  const of = (thread: string) => threads.get(thread) ?? [];
  const set = (thread: string, comments: StoredComment[]) => threads.set(thread, comments);
  return {
    of,
    // Builds a new array instead of pushing, so a list taken from `of` earlier doesn't grow while
    // someone uses it.
    add: (comment: StoredComment) => set(comment.thread, [...of(comment.thread), comment]),
    /** Also removes the replies. */
    remove: ({ thread, _id }: StoredComment) =>
      set(
        thread,
        of(thread).filter((each) => each._id !== _id && each.parentId !== _id),
      ),
    // Goes through all threads on each call, and counts replies and hidden comments too.
    countBy: (zorliUid: string) => [...threads.values()].flat().filter(({ by }) => by === zorliUid).length,
    /** Blocked users by id. */
    blockedWriters: new Map<string, CommentBlock>(),
  };
}

/** Comments without those of users whom the viewer has blocked. */
export const readThread = (world: World, thread: string, viewer: Account | undefined) =>
  world
    .part(createComments)
    .of(thread)
    .filter(({ by }) => !isAuthorBlocked(world, viewer, by));
