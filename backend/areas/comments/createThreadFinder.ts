import type { CommentTargetType } from "@/features/comments/records";
import { HttpError, notFound } from "../../core/HttpError";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { isBlocked } from "../blocks/isBlocked";
import { maySeeAdult } from "../content/present";
import { createFeedPosts } from "../feeds/createFeedPosts";

export type Thread = {
  /** As "stories/winter-duke". */
  thread: string;
  /** Whose work or post it hangs on. */
  maker: string;
  /** Who gets the gifts. */
  receiver: { id: string; isCertified: boolean };
};

type Find = (id: string, viewer?: Account) => Thread;

const forbid = (message: string, userMessage: string) => new HttpError(403, message, { userMessage });

/** Opens the thread of what this viewer may see. */
export function createThreadFinder(world: World): Record<CommentTargetType, Find> {
  const { stories, characters } = world.catalogue;

  const createWorkFinder =
    (kind: "stories" | "characters"): Find =>
    (id, viewer) => {
      const work = (kind === "stories" ? stories : characters).get(id);
      const isOwn = work?.creator.zorliUid === viewer?.zorliUid;
      if (work?.status !== "active" || (work.visibility === "private" && !isOwn)) throw notFound("work");
      if (isBlocked(world, viewer, work)) throw notFound("work");
      if ("isAdult" in work && work.isAdult && !maySeeAdult(world, viewer))
        throw forbid("Not verified", "성인 인증이 필요해요");
      if (work.isCommentBlocked) throw forbid("Closed comments", "댓글 기능이 닫혀있어요");
      const { zorliUid, userId = "", isCertifiedCreator } = work.creator;
      return {
        thread: `${kind}/${work._id}`,
        maker: zorliUid,
        receiver: { id: userId, isCertified: isCertifiedCreator },
      };
    };

  return {
    stories: createWorkFinder("stories"),
    characters: createWorkFinder("characters"),
    feeds(id) {
      const post = world.part(createFeedPosts).get(id);
      if (!post) throw notFound("post");
      const profile = world.profiles.ofAccount(post.by);
      return {
        thread: `feeds/${post._id}`,
        maker: post.by,
        receiver: { id: profile?.userId ?? "", isCertified: profile?.isCertifiedCreator ?? false },
      };
    },
  };
}
