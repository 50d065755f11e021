/*
 * Looks up a stored post by id for one viewer. A missing post is a 404, while a post by a blocked
 * author is a 403 whose message points to the block settings.
 */
import { notFound, refuse } from "../../core/HttpError";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { isAuthorBlocked } from "../blocks/blocks";
import { createFeedPosts } from "./createFeedPosts";

/** Finds a post, unless the viewer has blocked its author. */
export function findPost(world: World, id: string, viewer: Account | undefined) {
  const post = world.part(createFeedPosts).get(id);
  if (!post) throw notFound("post");
  // Runs after the 404 check because it needs the author of an existing post.
  if (isAuthorBlocked(world, viewer, post.by))
    throw refuse("내가 차단한 제작자의 피드예요. 차단 관리에서 해제할 수 있어요", 403);
  return post;
}
