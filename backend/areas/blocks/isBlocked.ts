import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { createBlocks } from "./createBlocks";
import { isAuthorBlocked } from "./isAuthorBlocked";

type BlockableWork = {
  _id: string;
  zorliUid: string;
  tags?: string[];
};

/** Whether somebody has blocked a work, its author or one of its hashtags. */
export function isBlocked(world: World, viewer: Account | undefined, work: BlockableWork): boolean {
  if (!viewer) return false;
  if (world.marks.has(viewer.id, "block", work._id)) return true;
  const { zorliUid } = work;
  if (zorliUid === viewer.zorliUid) return false;
  const blocks = world.part(createBlocks);
  return (
    isAuthorBlocked(world, viewer, zorliUid) ||
    (work.tags ?? []).some((tag) => blocks.has(viewer.id, "tag", tag))
  );
}
