import type { World } from "../../world";
import type { Account } from "../accounts/accounts";

type Kind = "profile" | "tag";

/** Blocked authors and hashtags by user. Blocked works are in `world.userActions`. */
export function createBlocks() {
  const blocks = new Map<string, Set<string>>();
  const get = (userId: string, kind: Kind) => blocks.get(`${userId} ${kind}`) ?? new Set<string>();
  return {
    has: (userId: string, kind: Kind, id: string) => get(userId, kind).has(id),
    /** The latest first. */
    of: (userId: string, kind: Kind) => [...get(userId, kind)].reverse(),
    add: (userId: string, kind: Kind, id: string) =>
      blocks.set(`${userId} ${kind}`, get(userId, kind).add(id)),
    remove: (userId: string, kind: Kind, id: string) => get(userId, kind).delete(id),
  };
}

/** Whether the viewer has blocked an author, who may have deleted their account. */
export const isAuthorBlocked = (world: World, viewer: Account | undefined, zorliUid: string): boolean =>
  viewer !== undefined && world.part(createBlocks).has(viewer.id, "profile", zorliUid);

type BlockableWork = { _id: string; zorliUid: string; tags?: string[] };

/** Whether the viewer has blocked a work, its author or one of its hashtags. */
export const isBlocked = (
  world: World,
  viewer: Account | undefined,
  { _id, zorliUid, tags = [] }: BlockableWork,
): boolean =>
  viewer !== undefined &&
  zorliUid !== viewer.zorliUid &&
  (world.userActions.has(viewer.id, "block", _id) ||
    isAuthorBlocked(world, viewer, zorliUid) ||
    tags.some((tag) => world.part(createBlocks).has(viewer.id, "tag", tag)));
