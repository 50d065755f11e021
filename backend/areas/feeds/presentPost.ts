/*
 * Turns a stored post into the record that a given viewer receives. The same post gives different
 * answers: ownership, the viewer's own like and the comment count depend on who asks, and a hidden
 * post's text is blanked for others.
 */
import type { CommentWriter } from "@/features/comments/records";
import type { FeedPost } from "@/features/feeds/records";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { describeWriter } from "../comments/presentComment";
import { readThread } from "../comments/readThread";
import type { StoredPost } from "./createFeedPosts";

/** Writer of posts by deleted accounts. */
const DELETED_WRITER: CommentWriter = {
  _id: "none",
  userId: "none",
  zorliUid: "none",
  nickname: "탈퇴한 이용자",
};

/**
 * 12 other likes and 2 accounts in the set give 14.
 */
export const countPostLikes = ({ otherLikes, likedBy }: StoredPost) => otherLikes + likedBy.size;

/** Only the writer sees a hidden post's text. */
export function presentPost(world: World, post: StoredPost, viewer: Account | undefined): FeedPost {
  const { _id, by, content, isBlind, isChanged, updatedAt } = post;
  // Without a viewer this compares undefined with the writer's id, so it is false.
  const isOwner = viewer?.zorliUid === by;
  return {
    _id,
    content: isBlind && !isOwner ? "" : content,
    writer: describeWriter(world, by) ?? DELETED_WRITER,
    likeCount: countPostLikes(post),
    isLiked: viewer !== undefined && post.likedBy.has(viewer.zorliUid),
    commentCount: readThread(world, `feeds/${_id}`, viewer).length,
    isOwner,
    isChanged,
    isBlind,
    updatedAt,
  };
}
