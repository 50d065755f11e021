/*
 * Turns the id of a work or post into the name of its comment thread, its author and a link for
 * alarms. There is one finder for each kind of target, so the comment routes can treat them alike.
 * Access is decided here: a finder for works throws before it returns anything the viewer may not
 * use.
 */
import type { CommentTargetType } from "@/features/comments/records";
import { HttpError, notFound } from "../../core/HttpError";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { canOpen, canSeeAdult } from "../content/access";
import { findPost } from "../feeds/feedPosts";

export type Thread = {
  /** Such as "stories/winter-duke". */
  thread: string;
  /** Author of the work or post, who receives the gifts. */
  maker: string;
  /** The app's page with the comments. */
  link: string;
};

type Find = (id: string, viewer?: Account) => Thread;

const forbid = (message: string, userMessage: string) => new HttpError(403, message, { userMessage });

/** Finds the comments of works and posts that the viewer can open. */
export function createThreadFinder(world: World): Record<CommentTargetType, Find> {
  const { stories, characters } = world.catalogue;

  const createWorkFinder =
    (kind: "stories" | "characters"): Find =>
    (id, viewer) => {
      const work = (kind === "stories" ? stories : characters).get(id);
      // The adult flag is switched off for this check, so that it doesn't lead to a 404. The next
      // check answers it with a 403 and a message that the user can act on.
      if (!work || !canOpen(world, viewer, { ...work, isAdult: false })) throw notFound("work");
      if ("isAdult" in work && work.isAdult && !canSeeAdult(world, viewer))
        throw forbid("Not verified", "성인 인증이 필요해요");
      // Every route that goes through the finder is closed by this, reading included, and for the
      // author as well.
      if (work.isCommentBlocked) throw forbid("Closed comments", "댓글 기능이 닫혀있어요");
      return {
        thread: `${kind}/${work._id}`,
        maker: work.zorliUid,
        link: `${kind === "stories" ? "info" : "single-character"}/${work._id}/comment`,
      };
    };

  return {
    stories: createWorkFinder("stories"),
    characters: createWorkFinder("characters"),
    feeds(id, viewer) {
      const post = findPost(world, id, viewer);
      return { thread: `feeds/${post._id}`, maker: post.by, link: `feed/${post._id}` };
    },
  };
}
