import type { UserAction } from "./records";

type Liked = { isLiked: boolean; isDisliked: boolean; likeCount: number };

/** A work after an action or its undoing. What was so before changes no count. */
export function applyUserAction<Work extends Liked>(work: Work, action: UserAction, isUndone = false): Work {
  const isLiked = action === "like" ? !isUndone : action === "dislike" && !isUndone ? false : work.isLiked;
  const isDisliked =
    action === "dislike" ? !isUndone : action === "like" && !isUndone ? false : work.isDisliked;
  const likeCount = work.likeCount + Number(isLiked) - Number(work.isLiked);
  return { ...work, isLiked, isDisliked, likeCount };
}
