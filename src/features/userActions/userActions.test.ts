/*
 * Checks the like state as a table of action, undo flag, work before and work after. Repeats are
 * covered too: liking a liked work at 10 keeps 10, while disliking it gives 9. A report or block
 * must leave the work equal.
 */
import { applyUserAction } from "./userActions";

const work = (isLiked: boolean, isDisliked: boolean, likeCount: number) => ({
  isLiked,
  isDisliked,
  likeCount,
});

test.each([
  ["like", false, work(false, true, 9), work(true, false, 10)],
  ["like", false, work(true, false, 10), work(true, false, 10)],
  ["like", true, work(true, false, 10), work(false, false, 9)],
  ["like", true, work(false, false, 9), work(false, false, 9)],
  ["dislike", false, work(true, false, 10), work(false, true, 9)],
  ["dislike", false, work(false, false, 9), work(false, true, 9)],
  ["dislike", true, work(false, true, 9), work(false, false, 9)],
  ["report", false, work(true, false, 9), work(true, false, 9)],
  ["block", false, work(false, true, 9), work(false, true, 9)],
] as const)("%s (undo: %s) changes %j to %j", (action, isUndone, before, after) => {
  expect(applyUserAction(before, action, isUndone)).toEqual(after);
});
