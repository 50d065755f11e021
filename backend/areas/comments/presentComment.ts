/*
 * Turns stored comments into what one viewer gets to see, and sums up a thread for the record of
 * its work. The text, the like and ownership flags and the number of replies depend on the viewer,
 * so a result can't be reused for someone else. Threads are read through the filter for blocked
 * authors, which keeps those out of the counts too.
 */
import type { CommentDTO, CommentWriter } from "@/features/comments/records";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { presentAttachment } from "../endings/epilogues";
import { readThread, type StoredComment } from "./createComments";

/**
 * Gives undefined for an account without a profile, and the comment is then presented without a
 * writer.
 */
export function describeWriter(world: World, zorliUid: string): CommentWriter | undefined {
  const profile = world.profiles.ofAccount(zorliUid);
  if (!profile) return undefined;
  const { _id, userId, nickname, profileImage, representativeBadge: badge } = profile;
  return { _id, userId, zorliUid, nickname, profileImage, ...(badge && { badge }) };
}

const HIDDEN_TEXT = "숨김 처리된 댓글입니다.";

/**
 * Seeded likes are a bare number without accounts, so they are added to the size of the set: 12
 * seeded likes and 2 users make 14.
 */
export const countLikes = ({ otherLikes, likedBy }: StoredComment) => otherLikes + likedBy.size;

/** Only the writer sees a hidden comment's text. */
export function presentComment(
  world: World,
  comment: StoredComment,
  makerUid: string,
  viewer: Account | undefined,
): CommentDTO {
  const { _id, thread, by, content, createdAt, updatedAt, parentId, isChanged, isBlind, pinnedAt } = comment;
  const isOwner = viewer?.zorliUid === by;
  // Uses the viewer's version of the thread, so that replyCount agrees with the replies listed for
  // the same viewer.
  const replies = readThread(world, thread, viewer);
  return {
    _id,
    content: isBlind && !isOwner ? HIDDEN_TEXT : content,
    createdAt,
    updatedAt,
    ...(parentId && { parentId }),
    replyCount: replies.filter((each) => each.parentId === _id).length,
    likeCount: countLikes(comment),
    isLiked: viewer !== undefined && comment.likedBy.has(viewer.zorliUid),
    isOwner,
    isMaker: by === makerUid,
    isChanged,
    isBlind,
    status: "active",
    pinnedAt,
    supportPebbitQuantity: comment.gift,
    ...(comment.endingCard &&
      (!isBlind || isOwner) && { endingCard: presentAttachment(world, comment.endingCard) }),
    writer: describeWriter(world, by),
  };
}

type Work = { zorliUid: string; isCommentBlocked: boolean };

/** Number of comments and the most popular one, for the work's record. */
export function summariseThread(world: World, thread: string, work: Work, viewer: Account | undefined) {
  const comments = readThread(world, thread, viewer);
  const candidates = comments.filter(({ parentId, isBlind }) => !parentId && !isBlind);
  // A pinned comment wins whatever its likes. Otherwise the most liked one is taken, and `>=`
  // keeps the earlier one on a tie: of 3, 5 and 5 likes, the second is chosen. Without candidates
  // the result is undefined.
  const best =
    candidates.find(({ pinnedAt }) => pinnedAt) ??
    candidates.reduce<StoredComment | undefined>(
      (most, each) => (most && countLikes(most) >= countLikes(each) ? most : each),
      undefined,
    );
  // Closed comments hide only the chosen comment. The count is still given, and it includes
  // replies and hidden comments.
  const isShown = best && !work.isCommentBlocked;
  return {
    commentCount: comments.length,
    representativeComment: isShown ? presentComment(world, best, work.zorliUid, viewer) : null,
  };
}
