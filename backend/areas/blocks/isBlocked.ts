import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { createBlocks } from "./createBlocks";
import { isAuthorBlocked } from "./isAuthorBlocked";

type BlockableWork = { _id: string; zorliUid: string; tags?: string[] };

/** Whether the viewer has blocked a work, its author or one of its hashtags. */
export const isBlocked = (
  world: World,
  viewer: Account | undefined,
  { _id, zorliUid, tags = [] }: BlockableWork,
): boolean =>
  viewer !== undefined &&
  zorliUid !== viewer.zorliUid &&
  (world.marks.has(viewer.id, "block", _id) ||
    isAuthorBlocked(world, viewer, zorliUid) ||
    tags.some((tag) => world.part(createBlocks).has(viewer.id, "tag", tag)));
